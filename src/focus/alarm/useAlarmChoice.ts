import { getDocumentAsync } from 'expo-document-picker';
import { useEffect, useRef, useState } from 'react';
import { t } from '@/core/i18n';
import { logger } from '@/core/logger';
import { widgetBridge } from '@/modules/marlevo-widget';
import { canPlay } from '@/platform/audio';
import { files } from '@/platform/files';
import { useSave } from '@/timer/saving';
import { useSetting } from '@/timer/useSetting';
import { showAlert, showSaveFailed } from '@/ui';
import { keepOwnAlarm } from './alarmSounds';

/** Lets the user pick an audio file. Returns undefined if they cancel, or if it can't be played or copied. */
async function pickOwnAlarm(): Promise<{ uri: string; title: string } | undefined> {
  const result = await getDocumentAsync({ type: 'audio/*', copyToCacheDirectory: true }).catch(
    () => undefined,
  );
  const picked = result?.assets?.[0];
  if (!picked) return undefined;
  if (!(await canPlay(picked.uri))) {
    showAlert({ title: t('settings.focusAlarm.unplayable') });
    return undefined;
  }
  const name = picked.name || 'alarm.mp3';
  try {
    return { uri: await keepOwnAlarm(files, { uri: picked.uri, name }), title: name };
  } catch (error) {
    logger.error('[alarm] Keeping the file failed:', error);
    showSaveFailed();
    return undefined;
  }
}

/** Returns the alarm sound, with functions to choose and preview one. A preview ends with the screen. */
export function useAlarmChoice() {
  const uri = useSetting('focus_alarm_uri');
  const name = useSetting('focus_alarm_name');
  const save = useSave();
  const [playing, setPlaying] = useState(false);
  // Whether the screen is still open. A picked file that arrives later is chosen, but not previewed.
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    const events = widgetBridge.addPreviewStateListener(setPlaying);
    return () => {
      isShown.current = false;
      events.remove();
      widgetBridge.stopAlarmPreview();
    };
  }, []);

  function preview(sound: string): void {
    setPlaying(true);
    widgetBridge.previewAlarm(sound);
  }

  function stopPreview(): void {
    widgetBridge.stopAlarmPreview();
    setPlaying(false);
  }

  function choose(sound: string, title: string): void {
    void save({ focus_alarm_uri: sound, focus_alarm_name: title });
    if (isShown.current) preview(sound);
  }

  async function chooseFrom(pick: () => Promise<{ uri: string; title?: string } | null | undefined>) {
    stopPreview();
    const picked = await pick();
    if (picked?.uri) choose(picked.uri, picked.title ?? '');
  }

  return {
    uri,
    name,
    playing,
    preview,
    stopPreview,
    choose,
    chooseRingtone: () => chooseFrom(() => widgetBridge.pickAlarmSound(uri)),
    chooseFile: () => chooseFrom(pickOwnAlarm),
  };
}
