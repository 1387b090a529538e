import { View, type ViewProps } from 'react-native';
import { screenReader } from '@/platform/screenReader';
import { clockInMinutes } from '@/utils/format';

interface RunningClockProps extends ViewProps {
  /** Groups of digits joined by ":", the seconds last. */
  time: string;
}

/** Shows a running time. A phone's screen reader would read out every change, so it gets only the minutes. */
export function RunningClock({ time, style, children, ...rest }: RunningClockProps) {
  const { saysChanges } = screenReader;
  return (
    <View {...rest} accessible role="timer" aria-label={saysChanges ? clockInMinutes(time) : time}>
      <View aria-hidden={saysChanges} style={style}>
        {children}
      </View>
    </View>
  );
}
