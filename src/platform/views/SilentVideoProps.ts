import type { StyleProp, ViewStyle } from 'react-native';

export interface SilentVideoProps {
  readonly source: string;
  readonly isPaused: boolean;
  readonly isLooping: boolean;
  readonly style?: StyleProp<ViewStyle>;
  /** Told how long the video is, in seconds. */
  readonly onLoad: (event: { readonly duration: number }) => void;
  /** Called each time the video has come to its end. */
  readonly onEnd: () => void;
}
