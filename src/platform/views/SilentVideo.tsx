import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useRef } from 'react';
import { watchAppState } from '../device/appState';
import type { SilentVideoProps } from './SilentVideoProps';

/** A video without sound and controls that fills its box. */
export function SilentVideo(props: SilentVideoProps) {
  const { isPaused, isLooping } = props;
  const player = useVideoPlayer(props.source || null, (created) => {
    created.muted = true;
    // Nobody watches a banner as they do a film: the screen may go dark.
    created.keepScreenOnWhilePlaying = false;
    // Whatever else plays on the phone goes on.
    created.audioMixingMode = 'mixWithOthers';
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
