/*
 * Lists the kinds of widgets with their previews and lets the user add them. Each card joins two
 * sources: the pictures, which the bridge renders after the screen gains focus, and the pinning
 * store, from which the status is derived. Presses on the add buttons and on the help button go to
 * pinning, whose store then renders the list anew.
 */
import { Redirect, useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useStore } from 'zustand';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { type WidgetPreview, type WidgetProviderId, widgetBridge } from '@/modules/marlevo-widget';
import { appState } from '@/platform/appState';
import { AppDialog, Button, SectionHeader, Text, TipCard } from '@/ui';
import { createPinning } from './pinning';
import { WidgetCard } from './WidgetCard';
import { WidgetCatalog } from './widgetCatalog';

/**
 * The check comes before `Gallery` is mounted, so none of its hooks ask for previews or counts
 * where there are no home-screen widgets.
 */
export const WidgetsScreen = () => (widgetBridge.homeWidgetsAvailable ? <Gallery /> : <Redirect href="/" />);

/** Draws the widgets' previews one by one from the top, and again whenever the screen comes into focus. */
function usePreviews(isFocused: boolean) {
  // An absent key means that the preview isn't drawn yet, and the card shows a spinner. When the
  // screen regains focus, the old pictures stay until new ones replace them one by one.
  const [previews, setPreviews] = useState<{ [Id in WidgetProviderId]?: WidgetPreview | null }>({});
  useEffect(() => {
    // Each run of the effect has its own flag. Its cleanup clears the flag when focus is lost, so
    // a picture that arrives later is dropped and that loop ends, instead of writing alongside the
    // loop of the next visit.
    let isWanted = isFocused;
    async function draw() {
      for (const { id } of WidgetCatalog) {
        const preview = await widgetBridge.renderWidgetPreview(id);
        if (!isWanted) return;
        setPreviews((others) => ({ ...others, [id]: preview }));
      }
    }
    if (isWanted) void draw();
    return () => {
      isWanted = false;
    };
  }, [isFocused]);
  return previews;
}

function Gallery() {
  const { t } = useTranslation();
  const padding = useContentPadding();
  const isFocused = useIsFocused();
  const previews = usePreviews(isFocused);
  // Kept in state because the pending requests and timers inside must outlive a render.
  const [pinning] = useState(() => createPinning(widgetBridge, appState));
  const { placed, justPinned, explaining } = useStore(pinning.view);
  useEffect(() => pinning.start(), [pinning]);
  // Pinning recounts by itself when the app returns to the foreground. Coming back from another
  // screen of the app doesn't change that state, so it is handled here.
  useEffect(() => {
    if (isFocused) pinning.recount();
  }, [isFocused, pinning]);

  function statusOf(id: WidgetProviderId) {
    // Has to be tested first: a widget that was just pinned is normally in `placed` as well, and
    // would otherwise get the plus instead of the check mark.
    if (id === justPinned) return 'addedToHome';
    return placed.includes(id) ? 'addAnother' : 'addToHome';
  }

  const close = () => pinning.explain(false);
  return (
    <ScrollView contentContainerStyle={padding} showsVerticalScrollIndicator={false}>
      <TipCard icon="update" style={styles.tip}>
        {t('settings.widgets.tip')}
      </TipCard>
      <SectionHeader title={t('settings.widgets.section')} />
      <Text variant="meta" color="textSecondary" style={styles.intro}>
        {t('settings.widgets.intro')}
      </Text>
      {WidgetCatalog.map((kind) => (
        <WidgetCard
          key={kind.id}
          kind={kind}
          status={statusOf(kind.id)}
          preview={previews[kind.id]}
          onAdd={() => pinning.add(kind.id)}
        />
      ))}
      <Button
        full
        size="sm"
        variant="ghost"
        icon="help-circle-outline"
        label={t('settings.widgets.manualButton')}
        numberOfLines={2}
        onPress={() => pinning.explain(true)}
      />
      <AppDialog
        visible={explaining}
        icon="view-grid-plus-outline"
        title={t('settings.widgets.manualTitle')}
        message={t('settings.widgets.manualMessage')}
        buttons={[{ label: t('settings.widgets.gotIt'), onPress: close }]}
        onRequestClose={close}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  tip: { marginTop: 0, marginBottom: space.lg },
  intro: { marginBottom: space.md },
});
