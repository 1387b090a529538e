import { randomUUID } from 'expo-crypto';

/** A new random version-4 UUID in lower case. */
export const randomUuid = (): string => randomUUID().toLowerCase();
