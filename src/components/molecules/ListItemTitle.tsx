import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Label } from '../atoms/Label';
import { Text, type TextSize } from '../atoms/Text';

const { colors } = theme;

export interface ListItemTitleContent {
  /** Stands in place of everything else. */
  readonly renderCustomTitle?: ReactNode;
  readonly text?: string;
  readonly style?: StyleProp<TextStyle>;
  readonly fontSizeType?: TextSize;
  readonly subTitle?: string;
  readonly subTitleStyle?: StyleProp<TextStyle>;
  readonly shouldTruncateSubtitle?: boolean;
}

interface Props {
  title?: ListItemTitleContent;
  isNewFlag?: boolean;
}

export function ListItemTitle({ title, isNewFlag }: Props) {
  if (title?.renderCustomTitle) return title.renderCustomTitle;
  if (!title?.text) return null;
  const text = (
    <Text type={title.fontSizeType ?? 'regular'} numberOfLines={1} style={[styles.text, title.style]}>
      {title.text}
    </Text>
  );
  return (
    <>
      {isNewFlag ? (
        <View style={styles.row}>
          {text}
          <NewBadge />
        </View>
      ) : (
        text
      )}
      {!!title.subTitle && (
        <Label
          type="regular"
          numberOfLines={title.shouldTruncateSubtitle ? 1 : 5}
          style={[styles.subTitle, title.subTitleStyle]}
          {...AutomationUtils.testProps('lblConcept')}
        >
          {title.subTitle}
        </Label>
      )}
    </>
  );
}

const NewBadge = () => (
  <View style={styles.badge}>
    <Label type="small" style={styles.badgeText} {...AutomationUtils.testProps('lbltoListItemNew')}>
      {I18nService.t('common:new')}
    </Label>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
  subTitle: { color: colors.coolGray },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 5,
    marginStart: 8,
    paddingHorizontal: 2,
    backgroundColor: colors.watermelon,
  },
  badgeText: { color: colors.white },
});
