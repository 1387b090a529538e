/*
 * Catches errors thrown while the components below it render, and shows a card in their place
 * until the student tries again. React first calls `getDerivedStateFromError`, which switches the
 * next render to the card, and then `componentDidCatch`, which logs and reports the error. Errors
 * in event handlers don't arrive here, because React's error boundaries don't catch them.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportCrash } from '@/core/crash';
import { useTranslation } from '@/core/i18n';
import { logger } from '@/core/logger';
import { font, modal, typeface } from '@/core/tokens';
import { splash } from '@/platform/splash';
import { Icon, Text, Touchable, useShownText } from '@/ui';

interface Props {
  children: ReactNode;
}

/** Shows an error page instead of the app if something fails to render. Its button renders the app again. */
export class ErrorBoundary extends Component<Props, { hasError: boolean }> {
  override state = { hasError: false };

  /**
   * React calls this during rendering, so it may only return the new state. The logging and
   * reporting have to wait for `componentDidCatch`.
   */
  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    logger.error('[ErrorBoundary] Uncaught error:', error);
    logger.error('[ErrorBoundary] Component stack:', componentStack);
    void reportCrash(error, componentStack);
    // An error during the start can come before anything else has hidden the splash screen, which
    // would then cover the card.
    splash.hide();
  }

  override render() {
    if (!this.state.hasError) return this.props.children;
    // The failed tree was unmounted for the card, so trying again mounts the children anew,
    // without their earlier component state. If they fail again, the flag is set again and the
    // card returns.
    return <FallbackCard onRetry={() => this.setState({ hasError: false })} />;
  }
}

/** Has its own colours, because it is outside of the theme. */
function FallbackCard({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  useShownText(t('misc.errorBoundary.title'));
  return (
    <View style={styles.screen}>
      <View role="alert" style={styles.card}>
        <View style={styles.circle}>
          <Icon name="alert-circle-outline" size={56} color="#EF4444" />
        </View>
        <Text variant="sectionTitle" color="#F9FAFB" style={styles.title}>
          {t('misc.errorBoundary.title')}
        </Text>
        <Text color="#94A3B8" style={styles.message}>
          {t('misc.errorBoundary.message')}
        </Text>
        <Touchable dim={0.8} style={styles.button} onPress={onRetry}>
          <Icon name="refresh" size={20} color="#FFFFFF" />
          <Text variant="button" color="#FFFFFF" style={styles.label}>
            {t('misc.errorBoundary.tryAgain')}
          </Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * Eight-digit colours end in their opacity: `15` is 21 of 255, a tint of about 8% behind the icon,
 * and `40` is 64 of 255, a shadow of about 25%. The circle's radius of 44 is half of its side of
 * 88, so change them together.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    backgroundColor: '#0F172A',
  },
  card: {
    width: '100%',
    maxWidth: modal.maxWidth,
    alignItems: 'center',
    padding: 36,
    borderRadius: 28,
    borderWidth: 1,
    borderColor: '#334155',
    backgroundColor: '#1E293B',
  },
  circle: {
    width: 88,
    height: 88,
    borderRadius: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 24,
    backgroundColor: '#EF444415',
  },
  title: { ...typeface(font.extrabold), textAlign: 'center', marginBottom: 12 },
  message: { fontSize: 14, textAlign: 'center', marginBottom: 24 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 28,
    paddingVertical: 14,
    borderRadius: 16,
    backgroundColor: '#4CAF50',
    boxShadow: '0 4px 8px #4CAF5040',
    elevation: 4,
  },
  label: typeface(font.bold),
});
