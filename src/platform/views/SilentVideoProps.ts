import type { StyleProp, ViewStyle } from 'react-native';

export interface SilentVideoProps {
  readonly source: string;
  readonly isPaused: boolean;
  readonly isLooping: boolean;
  readonly style?: StyleProp<ViewStyle>;
  /** Told how long the video is, in seconds. */
  readonly onLoad: (event: { readonly duration: number }) => void;
  /** At the end of every round. */
  readonly onEnd: () => void;
}
