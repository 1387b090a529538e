const INVITE = /\/join\/([A-Za-z0-9]{8})(?=[/?#]|$)/;

/** Returns what the router opens for a link from outside. An empty path opens nothing. */
export function redirectSystemPath({ path, initial }: { path: string; initial: boolean }): string {
  try {
    // The sign-in flow handles its own return address.
    if (path.includes('oauth-native-callback')) return initial ? '/' : '';
    const code = INVITE.exec(path)?.[1];
    return code ? `/join/${code.toUpperCase()}` : path;
  } catch {
    return initial ? '/' : path;
  }
}
