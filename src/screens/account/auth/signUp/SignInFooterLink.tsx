import { StyleSheet, View } from 'react-native';
import { LinkLine } from '#/components/account/LinkLine';
import { Icon } from '#/components/atoms/Icon';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';

interface Props {
  message: string;
  link: string;
  onPress(): void;
  testId: string;
}

export const SignInFooterLink = ({ message, link, onPress, testId }: Props) => (
  <View style={styles.row}>
    <LinkLine
      text={message}
      testId={`txt${testId}`}
      isCentered={false}
      title={link}
      onPress={onPress}
      testIdButton={`btn${testId}`}
    />
    <Icon name={I18nService.isRTL ? 'chevron-left' : 'chevron-right'} size={16} color={theme.colors.gray} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: theme.colors.lightGray,
  },
});
