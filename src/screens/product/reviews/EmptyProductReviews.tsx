import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { Divider } from '#/components/atoms/Divider';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { FoldingHeading } from '../parts/FoldingHeading';

const { colors, layout } = theme;
const { t } = I18nService;
const { testProps } = AutomationUtils;

/** A folded heading that opens on the invitation to write the first review. */
export const EmptyProductReviews = memo(function EmptyProductReviews({
  onWriteAReviewPress,
}: {
  onWriteAReviewPress: () => void;
}) {
  const [isOpen, setOpen] = useState(false);
  const toggle = () => setOpen(!isOpen);
  return (
    <View style={styles.block}>
      <Touchable accessibilityRole="button" aria-expanded={isOpen} onPress={toggle}>
        <FoldingHeading isOpen={isOpen} testId="txtReviewsHeading">
          {t('discovery:ProductReviews')}
        </FoldingHeading>
      </Touchable>
      {isOpen && (
        <Pressable accessible={false} focusable={false} style={styles.invitation} onPress={toggle}>
          <Icon name="empty-reviews" size={64} color={colors.lightGrayTwo} {...testProps('imgReviews')} />
          <Text type="large" style={styles.text} {...testProps('txtBetheFirst')}>
            {t('discovery:beTheFirstToReview')}
          </Text>
          <Text type="small" style={styles.text} {...testProps('txtLoveTheProduct')}>
            {t('discovery:firstToReview')}
          </Text>
          <Button
            title={t('discovery:writeReview')}
            containerStyle={styles.write}
            viewClassName="discovery:ctaButton"
            onPress={onWriteAReviewPress}
            testIdButton="btnReviewButton"
            testIdTitle="txtReviewButton"
          />
        </Pressable>
      )}
      <Divider containerStyles={styles.rule} />
    </View>
  );
});

const styles = StyleSheet.create({
  block: { paddingHorizontal: layout.screenPadding },
  rule: { marginTop: 8 },

  invitation: { alignItems: 'center', gap: 8, paddingVertical: 16 },
  text: { color: colors.gray, textAlign: 'center' },
  write: {
    minHeight: 48,
    paddingVertical: 0,
    minWidth: 200,
    marginTop: 8,
    backgroundColor: colors.primaryColor,
  },
});
