import { useState } from 'react';
import { View } from 'react-native';
import { VideoBanner } from '#/components/cms/video/VideoBanner';
import { useIsInFront } from '#/components/hooks/useIsInFront';
import { AutomationUtils } from '#/platform/views/AutomationUtils';

interface Props {
  url: string;
  width: number;
  height: number;
  isShown: boolean;
}

/** Plays in a loop while it can be seen. A tap stops it, the next one goes on. */
export function VideoSlide({ url, width, height, isShown }: Props) {
  const [isStopped, setStopped] = useState(false);
  const isInFront = useIsInFront();
  return (
    <View {...AutomationUtils.testProps('productVideo')}>
      <VideoBanner
        videoSource={url}
        isVideoPaused={isStopped || !isShown || !isInFront}
        containerStyle={{ width, height, justifyContent: 'center' }}
        playerStyle={{ width, aspectRatio: 1 }}
        onVideoPress={() => setStopped(!isStopped)}
      />
    </View>
  );
}
