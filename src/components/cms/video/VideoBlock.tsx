import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Banner } from '#/features/home/models/Banner';
import { bannerNames } from '../banners/bannerNames';
import { bannerVideo } from './bannerVideo';
import { VideoBanner } from './VideoBanner';
import { VideoButton } from './VideoButton';

type Playback = Pick<
  ComponentProps<typeof VideoBanner>,
  'isVideoPaused' | 'videoIndex' | 'onVideoLoaded' | 'onVideoEnded'
>;

interface Props extends Playback {
  banner: Banner;
  /** Of the square. */
  side: number;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** Given the link of the button over the video. */
  onButtonPress: (link: string) => void;
  testProps: object;
}

/** A banner's endless video, with the button that the banner may have. */
export function VideoBlock({ banner, side, style, onPress, onButtonPress, testProps, ...playback }: Props) {
  const { video, placeholder } = bannerVideo(banner.medias);
  const square = { width: side, height: side };
  const [button] = banner.buttons;
  return (
    <View style={[square, style]} {...testProps} accessible={false}>
      <VideoBanner
        {...playback}
        name={onPress && !button ? bannerNames(banner).name : undefined}
        videoSource={video}
        containerStyle={square}
        shouldShowPlacholderImage
        placeholderWidth={side}
        placeholderHeight={side}
        placeholderSource={placeholder}
        onVideoPress={onPress}
      />
      {button && (
        <VideoButton buttonTitle={button.title} onButtonPress={() => onButtonPress(button.linkUrlText)} />
      )}
    </View>
  );
}
