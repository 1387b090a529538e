import type { LaunchableApp } from '@/modules/marlevo-widget';
import { fold } from '@/utils/search';

/** Returns the apps that match the search: the blocked ones, latest first, then the others in their order. */
export function listedApps(apps: readonly LaunchableApp[], blocked: readonly string[], search: string) {
  const query = fold(search.trim());
  const rank = (app: LaunchableApp) => blocked.indexOf(app.package);
  return apps.filter((app) => fold(app.label).includes(query)).sort((a, b) => rank(b) - rank(a));
}
