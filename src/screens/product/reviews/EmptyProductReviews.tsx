import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { SectionHeading } from '../sections/SectionHeading';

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
      <Touchable accessibilityRole="button" aria-expanded={isOpen} style={styles.heading} onPress={toggle}>
        <SectionHeading testId="txtReviewsHeading">{t('discovery:ProductReviews')}</SectionHeading>
        <Icon
          name={isOpen ? 'chevron-up' : 'chevron-down'}
          size={16}
          style={styles.caret}
          {...testProps('icoCaret')}
        />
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
    </View>
  );
});

const styles = StyleSheet.create({
  block: { paddingHorizontal: layout.screenPadding, paddingBottom: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  caret: { marginTop: 8 },
  invitation: { alignItems: 'center', gap: 8, paddingVertical: 16 },
  text: { color: colors.gray, textAlign: 'center' },
  write: { height: 48, minWidth: 200, marginTop: 8, backgroundColor: colors.primaryColor },
});
