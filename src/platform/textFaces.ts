import type { FontSource } from 'expo-font';

/** The faces that must be loaded before any text is drawn. Android's are built into the app. */
export const textFaces: Readonly<Record<string, FontSource>> = {};
