import { StyleSheet } from 'react-native';
import { leftToRight } from '#/i18n/leftToRight';
import { Copy } from '../Copy';

export const CardNumber = ({ number, testId }: { number: string; testId: string }) => (
  <Copy isCentered numberOfLines={1} adjustsFontSizeToFit style={styles.spaced} testId={testId}>
    {leftToRight(number)}
  </Copy>
);

const styles = StyleSheet.create({ spaced: { letterSpacing: 4 } });
