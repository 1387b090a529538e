import { useTranslation } from '@/core/i18n';
import { useUpdate } from './useUpdate';

/** Returns the new version's release notes, or else a standard text. */
export function useUpdateMessage(kind: 'available' | 'required'): string {
  const { t } = useTranslation();
  const { releaseNotes, latestVersion: version } = useUpdate();
  if (releaseNotes) return releaseNotes;
  return version ? t(`misc.update.${kind}MessageVersion`, { version }) : t(`misc.update.${kind}Message`);
}
