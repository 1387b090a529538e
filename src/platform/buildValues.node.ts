/*
 * Supplies fixed build values, without reading them from Expo's config.
 */
import type { BuildValues } from './buildValues';

export const buildValues: BuildValues = {
  version: '1.0.0',
  applicationId: 'app.test',
  apiBaseUrl: 'https://marlevo.example',
};
