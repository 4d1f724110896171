import { setVideoCacheSizeAsync, useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { watchAppState } from '../device/appState';
import { platformOS } from '../device/platformOS';
import type { SilentVideoProps } from './SilentVideoProps';

/** Android loads a film anew each time it repeats. An iPhone rewinds the one that it has. */
const isCached = () => platformOS() === 'android';

let limit: Promise<void> | undefined;

/** Films would fill up to 1 GB. The library takes another size only before it has made a player. */
function limitCache(): Promise<void> {
  limit ??= (async () => setVideoCacheSizeAsync(50 * 1024 * 1024))().catch(() => undefined);
  return limit;
}

/** A video without sound and controls that fills its box. */
export function SilentVideo(props: SilentVideoProps) {
  const [isReady, setReady] = useState(!isCached());
  useEffect(() => {
    if (!isReady) limitCache().then(() => setReady(true));
  }, [isReady]);
  return isReady ? <Film {...props} /> : <View style={props.style} />;
}

function Film(props: SilentVideoProps) {
  const { source: uri, isPaused, isLooping } = props;
  const player = useVideoPlayer(uri ? { uri, useCaching: isCached() } : null, (created) => {
    created.muted = true;
    // Nobody watches a banner as they do a film: the screen may go dark.
    created.keepScreenOnWhilePlaying = false;
    // Whatever else plays on the phone goes on.
    created.audioMixingMode = 'mixWithOthers';
    // Android would hold 50 seconds of each film in memory, which ends the app on a small phone.
    if (platformOS() === 'android') created.bufferOptions = { preferredForwardBufferDuration: 10 };
  });
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    const loaded = player.addListener('sourceLoad', ({ duration }) => latest.current.onLoad({ duration }));
    const ended = player.addListener('playToEnd', () => latest.current.onEnd());
    return () => {
      loaded.remove();
      ended.remove();
    };
  }, [player]);
  useEffect(() => {
    player.loop = isLooping;
  }, [player, isLooping]);
  useEffect(() => {
    if (isPaused) return player.pause();
    player.play();
    // Phones halt it when the app leaves the front, and let it stand there afterwards.
    return watchAppState((state) => state === 'active' && player.play());
  }, [player, isPaused]);

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="cover"
      // Android draws films of the other kind beyond their box, over the one beside them.
      surfaceType="textureView"
      style={props.style}
    />
  );
}
