import { useTheme } from '@/core/theme';
import { PullToRefresh } from '@/platform/PullToRefresh';
import { useBusy } from './useBusy';

/** A list's `refreshControl`, which spins until the load has ended. */
export function usePullToRefresh(load: () => Promise<unknown>) {
  const { colors } = useTheme();
  const [isBusy, run] = useBusy();
  return (
    <PullToRefresh
      refreshing={isBusy}
      onRefresh={() => run(load)}
      colors={[colors.primary]}
      progressBackgroundColor={colors.card}
    />
  );
}
