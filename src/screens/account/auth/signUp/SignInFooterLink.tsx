import { StyleSheet, View } from 'react-native';
import { LinkLine } from '#/components/account/LinkLine';
import { chevron } from '#/components/atoms/chevron';
import { Icon } from '#/components/atoms/Icon';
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
    <Icon name={chevron.onward()} size={16} color={theme.colors.gray} />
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
