import { router } from 'expo-router';

export const groupHref = (id: string) => `/groups/${encodeURIComponent(id)}` as const;

export const openEditGroup = (id: string) => router.navigate({ pathname: '/groups/edit', params: { id } });

/** Where the user was going: "create", "join", or "join:" and a code. */
export const consentHref = (next: string) => `/groups/privacy?then=${next}` as const;
