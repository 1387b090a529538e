import type { LaunchableApp } from '@/modules/marlevo-widget';
import { fold } from '@/utils/search';

/** The blocked apps, the newest first, then the others as they came; only those that the search finds. */
export function listedApps(apps: readonly LaunchableApp[], blocked: readonly string[], search: string) {
  const query = fold(search.trim());
  const rank = (app: LaunchableApp) => blocked.indexOf(app.package);
  return apps.filter((app) => fold(app.label).includes(query)).sort((a, b) => rank(b) - rank(a));
}
