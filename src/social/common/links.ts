import { router } from 'expo-router';

export const groupHref = (id: string) => `/groups/${encodeURIComponent(id)}` as const;

export const openEditGroup = (id: string) => router.navigate({ pathname: '/groups/edit', params: { id } });

/**
 * The path of the page for consent. `next` is what the user was about to do: "create", "join", or "join:" and
 * an invite code.
 */
export const consentHref = (next: string) => `/groups/privacy?then=${next}` as const;
