import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { loyaltyLook } from '../loyaltyLook';
import { Picture } from '../Picture';

const { colors } = theme;
const gold = [colors.goldCardStart, colors.goldCardEnd] as const;
const silver = [colors.silverCardStart, colors.silverCardEnd] as const;

interface Props {
  isGold?: boolean;
  coinSize: number;
  /** On the face, beside the coin. */
  children: ReactNode;
  /** On the face, under them. */
  strip: ReactNode;
  barcode?: ReactNode;
}

/** A card in the colours of the member's tier. */
export const TierCard = ({ isGold, coinSize, children, strip, barcode }: Props) => (
  <View style={styles.shadow}>
    <View style={styles.card}>
      <LinearGradient colors={isGold ? gold : silver} start={[0, 0]} end={[1, 0]} style={styles.face}>
        <View style={styles.top}>
          <View style={loyaltyLook.fill}>{children}</View>
          <Picture source={Images.veloraCoin} width={coinSize} height={coinSize} testId="imgVeloraCoin" />
        </View>
        {strip}
      </LinearGradient>
      {barcode}
    </View>
  </View>
);

const styles = StyleSheet.create({
  shadow: { borderRadius: 6, backgroundColor: colors.white, boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)' },
  card: { borderRadius: 6, overflow: 'hidden' },
  face: { paddingBottom: 14 },
  top: { flexDirection: 'row', gap: 12, padding: 20, paddingBottom: 14 },
});
