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
      // It is the story's clock: under "reduce motion" it would otherwise end at once.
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

/** Plays so many pages for as long as the component lives. */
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
