import { useEffect, useState } from 'react';
import { Easing, makeMutable, ReduceMotion, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { selectionAsync } from '@/ui';
import { createPlayback, type PageProgress } from './playback';

function animatedPlayback(pageCount: number, onPage: (page: number) => void) {
  const progress = makeMutable(0);
  const activeIndex = makeMutable(0);
  const timer: PageProgress = {
    get: () => progress.get(),
    set: (value) => progress.set(value),
    run(duration, onEnd) {
      // Ignores reduced motion, which would end the animation at once: the animation is the story's clock.
      const steady = { duration, easing: Easing.linear, reduceMotion: ReduceMotion.Never };
      progress.set(
        withTiming(1, steady, (finished) => {
          if (finished) scheduleOnRN(onEnd);
        }),
      );
    },
  };
  const playback = createPlayback(pageCount, timer, (page) => {
    activeIndex.set(page);
    onPage(page);
  });
  return { playback, progress, activeIndex };
}

/** Plays a story with this many pages while the component is mounted. */
export function usePlayback(pageCount: number) {
  const [page, setPage] = useState(0);
  const [{ playback, progress, activeIndex }] = useState(() => animatedPlayback(pageCount, setPage));
  useEffect(() => {
    playback.start();
    return playback.stop;
  }, [playback]);
  useEffect(() => void selectionAsync(), [page]);
  return { page, playback, progress, activeIndex };
}
