import { useState } from 'react';
import { Image, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { rowPress } from '#/platform/look/rowPress';
import { tapOnly } from '#/platform/look/tapOnly';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { SilentVideo } from '#/platform/views/SilentVideo';
import { theme } from '#/theme/theme';
import { useIsInFront } from '../../hooks/useIsInFront';

const { width } = theme.viewport;

interface Props {
  /** For screen readers, where no button over the video leads on. */
  name?: string;
  videoSource: string;
  isVideoPaused?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  playerStyle?: StyleProp<ViewStyle>;
  onVideoPress?: () => void;
  loopVideo?: boolean;
  onVideoLoaded?: (event: { readonly duration: number }, videoIndex: number) => void;
  onVideoEnded?: (videoIndex: number) => void;
  videoIndex?: number;
  shouldShowPlacholderImage?: boolean;
  placeholderHeight?: number;
  placeholderWidth?: number;
  placeholderSource?: string;
}

/** A silent video under a picture that stands until the video plays. */
export function VideoBanner({
  name,
  videoSource,
  isVideoPaused = false,
  containerStyle = styles.square,
  playerStyle = styles.player,
  onVideoPress,
  loopVideo = true,
  onVideoLoaded,
  onVideoEnded,
  videoIndex = 0,
  shouldShowPlacholderImage = false,
  placeholderHeight = width,
  placeholderWidth = width,
  placeholderSource,
}: Props) {
  const isInFront = useIsInFront();
  const [isLoaded, setLoaded] = useState(false);
  const [hasStarted, setStarted] = useState(!isVideoPaused);
  if (!hasStarted && !isVideoPaused) setStarted(true);

  return (
    <Pressable
      accessible={!!name}
      focusable={!!name}
      accessibilityRole={name ? 'button' : undefined}
      accessibilityLabel={name}
      style={containerStyle}
      pressRetentionOffset={rowPress}
      onPress={tapOnly(onVideoPress)}
    >
      <SilentVideo
        source={videoSource}
        isPaused={isVideoPaused || !isInFront}
        isLooping={loopVideo}
        style={playerStyle}
        onLoad={(event) => {
          setLoaded(true);
          onVideoLoaded?.(event, videoIndex);
        }}
        onEnd={() => onVideoEnded?.(videoIndex)}
      />
      {shouldShowPlacholderImage && !(isLoaded && hasStarted) && (
        <Image
          source={{ uri: placeholderSource || undefined }}
          style={[styles.placeholder, { width: placeholderWidth, height: placeholderHeight }]}
          {...AutomationUtils.testProps('vidPlaceholderImage')}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  square: { width, height: width },
  player: { width: '100%', aspectRatio: 1, height: '100%' },
  placeholder: { position: 'absolute', top: 0, start: 0, backgroundColor: theme.colors.snow },
});
