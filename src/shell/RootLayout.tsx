/*
 * Wraps the app's content in its providers, after two start-up calls that run when the module
 * loads. The nesting order counts. The error boundary is outside the timer, sound and update
 * providers, so an error thrown while one of them renders is caught too. The update provider is
 * inside the timer's, whose settings it waits for.
 */
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { startCrashReports } from '@/core/crash';
import { THEME_COLORS } from '@/core/theme';
import { FocusSoundProvider } from '@/focus/sounds/useFocusSound';
import { KeyboardTracking } from '@/platform/keyboardTracking';
import { splash } from '@/platform/splash';
import { StudyTimerProvider } from '@/timer/useStudyTimer';
import { AppContent } from './AppContent';
import { ErrorBoundary } from './ErrorBoundary';
// Makes the other screens load in idle time, whichever screen opens first.
import './features';
import { UpdateProvider } from './update/UpdateProvider';

// Both calls run once, when the module is evaluated, and so before the first render.
splash.hold();
startCrashReports();

export default function RootLayout() {
  return (
    <GestureHandlerRootView style={{ flex: 1, backgroundColor: THEME_COLORS.dark.background }}>
      <KeyboardTracking>
        <ErrorBoundary>
          <StudyTimerProvider>
            <FocusSoundProvider>
              <UpdateProvider>
                <AppContent />
              </UpdateProvider>
            </FocusSoundProvider>
          </StudyTimerProvider>
        </ErrorBoundary>
      </KeyboardTracking>
    </GestureHandlerRootView>
  );
}
