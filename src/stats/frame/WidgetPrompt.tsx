/*
 * Offers chart widgets for the home screen and confirms when one was added. A prompt passes its
 * kind to the shared `chartWidgets`, which tracks the request and updates its store, and the
 * prompts redraw from that store. The list of offered kinds is empty until the counts are read,
 * which `useChartWidgets` does whenever the screen gains focus.
 */
import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'zustand';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { widgetBridge } from '@/modules/marlevo-widget';
import { appState } from '@/platform/appState';
import { Button, Icon, Live, showAlert, Text } from '@/ui';
import { type ChartWidget, createWidgetPins } from './widgetPins';

/**
 * One shared instance, so that the prompts and pull-to-refresh work on the same store and the same
 * pending requests.
 */
export const chartWidgets = createWidgetPins(widgetBridge);

/** Keeps every `WidgetPrompt` up to date while the screen is mounted. */
export function useChartWidgets(): void {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) chartWidgets.readCounts();
  }, [isFocused]);
  // A return to the app and a `pinned` action each trigger a check at once, so the confirmation
  // needn't wait for the next poll.
  useEffect(() => {
    const unsubscribe = appState.subscribe((state) => state === 'active' && chartWidgets.check());
    const actions = widgetBridge.addWidgetActionListener(({ action }) => {
      if (action === 'pinned') chartWidgets.check();
    });
    // `stop` also forgets the pending requests, so a widget that is added after unmounting gets no
    // confirmation.
    return () => {
      unsubscribe();
      actions.remove();
      chartWidgets.stop();
    };
  }, []);
}

/** Offers to add a chart to the home screen as a widget, unless it is there already. */
export function WidgetPrompt({ kind }: { kind: ChartWidget }) {
  const { t } = useTranslation();
  const { offered, added } = useStore(chartWidgets.state);

  // A false result means that no request is pending, so the alert explains the manual way instead.
  function add() {
    if (chartWidgets.request(kind)) return;
    showAlert({ title: t('stats.widget.manualTitle'), message: t('stats.widget.manualBody') });
  }

  // `Live` stays mounted and only its content comes and goes. The button is hidden during the
  // confirmation, and stays away afterwards because the kind is no longer in `offered`.
  return (
    <>
      <Live style={[styles.prompt, styles.added]}>
        {added === kind && (
          <>
            <Icon name="check-circle" size={16} color="primary" />
            <Text variant="buttonSm" color="primary">
              {t('stats.widget.added')}
            </Text>
          </>
        )}
      </Live>
      {added !== kind && widgetBridge.homeWidgetsAvailable && offered.includes(kind) && (
        <Button
          variant="ghost"
          size="sm"
          icon="plus"
          label={t('stats.widget.add')}
          onPress={add}
          style={styles.prompt}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  prompt: { alignSelf: 'flex-end', marginStart: 'auto', marginTop: space.lg },
  added: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 36 },
});
