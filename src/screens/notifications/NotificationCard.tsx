/*
 * Draws one message as a single pressable card: the date with an unread mark, then the picture if
 * there is one, the heading and the description. It keeps no state, so whether the mark shows
 * depends on the caller passing a new value after the message has been read.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Label } from '#/components/atoms/Label';
import { ScaledImage } from '#/components/atoms/ScaledImage';
import { Text } from '#/components/atoms/Text';
import { WithBoxShadow } from '#/components/molecules/WithBoxShadow';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';

interface Props {
  heading: string;
  description: string;
  /** As it is shown. */
  date: string;
  /**
   * Counts as a picture only if more than one character is left after trimming: "", "  " and "-"
   * all give a card without one.
   */
  imageSource: string;
  isRead: boolean;
  onPress: () => void;
}

/**
 * The picture is keyed by its address. A list may hand this card another message, and the new key
 * makes React mount a new ScaledImage then, so nothing the old one held is carried over.
 */
export const NotificationCard = ({ heading, description, date, imageSource, isRead, onPress }: Props) => (
  <Pressable accessibilityRole="button" onPress={onPress}>
    <WithBoxShadow innerViewStyle={styles.card}>
      <View style={styles.top}>
        <Label style={styles.grey}>{date}</Label>
        {!isRead && <Image source={Images.notificationRead} style={styles.mark} testID="unreadMark" />}
      </View>
      {imageSource.trim().length > 1 && (
        <View style={styles.picture}>
          <ScaledImage
            key={imageSource}
            uri={imageSource}
            width={theme.viewport.dividerWidthNotificationCard}
          />
        </View>
      )}
      <Text type="regular" textType="bold" style={styles.heading}>
        {heading}
      </Text>
      <Text style={styles.grey}>{description}</Text>
    </WithBoxShadow>
  </Pressable>
);

/**
 * The picture's frame needs its hidden overflow, or the image's square corners would cover the
 * rounded ones.
 */
const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 2, backgroundColor: theme.colors.white },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 8 },
  mark: { width: 16, height: 16 },
  picture: { marginBottom: 12, borderRadius: 2, overflow: 'hidden' },
  heading: { marginBottom: 4 },
  grey: { color: theme.colors.dimGray },
});
