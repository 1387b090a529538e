import type { FontSource } from 'expo-font';

/** The fonts that must be loaded before any text is drawn. On Android they are built into the app. */
export const textFaces: Readonly<Record<string, FontSource>> = {};
