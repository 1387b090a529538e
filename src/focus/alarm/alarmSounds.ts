import { t } from '@/core/i18n';
import { ALARM_IDS, alarmUri } from '@/modules/marlevo-widget';
import type { FileService } from '@/platform/files';

export const BUNDLED_ALARMS = ALARM_IDS.map((id) => ({
  uri: alarmUri(id),
  get name() {
    return t(`timer.alarmSounds.${id}`);
  },
}));

/** Returns only a plain extension, because the name comes from outside, and the result goes into a path. */
const extensionOf = (name: string) => /\.[a-z\d]{1,5}$/i.exec(name)?.[0] ?? '.mp3';

/** Copies a picked file as the user's own alarm sound, and returns its URI. On failure, the old one stays. */
export async function keepOwnAlarm(
  files: FileService,
  picked: { uri: string; name: string },
): Promise<string> {
  const destination = `${files.documents}focus_alarm${extensionOf(picked.name)}`;
  const partial = `${destination}.part`;
  try {
    await files.remove(partial);
    await files.copy(picked.uri, partial);
    await files.move(partial, destination);
    return destination;
  } catch (error) {
    await files.remove(partial).catch(() => {});
    throw error;
  }
}
