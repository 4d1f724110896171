import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { SilentVideoProps } from './SilentVideoProps';

/** The browser's own element: it loops by hand, since a looping one never says that it has ended. */
export function SilentVideo({ source, isPaused, isLooping, style, onLoad, onEnd }: SilentVideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  // A browser may refuse to play, or be told to stop before it has begun.
  const play = () => video.current?.play().catch(() => undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another video begins anew
  useEffect(() => {
    if (isPaused) video.current?.pause();
    else play();
  }, [isPaused, source]);

  return (
    <View style={style}>
      <video
        ref={video}
        src={source || undefined}
        muted
        playsInline
        style={{ width: '100%', height: '100%', objectFit: 'cover' }}
        onLoadedData={({ currentTarget }) => onLoad({ duration: currentTarget.duration })}
        onEnded={() => {
          onEnd();
          if (isLooping) play();
        }}
      />
    </View>
  );
}
