/*
 * Turns version text into three numbers and compares them from the major one down, so that callers
 * can tell a newer version from a major step.
 */
import { buildValues } from '@/platform/buildValues';

export type Version = [major: number, minor: number, patch: number];

export const CURRENT_VERSION = buildValues.version || '0.0.0';

/** Reads the first three numbers. Each that can't be read counts as 0. */
export function parseVersion(value: unknown): Version {
  // Trimming comes first so that the v is at the start. A leading minus leaves an empty release,
  // which gives 0.0.0.
  const [release = ''] = typeof value === 'string' ? value.trim().replace(/^v/i, '').split(/[-+]/) : [];
  const [major, minor, patch] = release.split('.').map((piece) => Number.parseInt(piece, 10) || 0);
  return [major ?? 0, minor ?? 0, patch ?? 0];
}

export function compareVersions(a: unknown, b: unknown): -1 | 0 | 1 {
  const other = parseVersion(b);
  const difference = parseVersion(a)
    .map((number, index) => number - (other[index] ?? 0))
    .find((step) => step !== 0);
  // When all three numbers match, no step is found and the difference is undefined.
  if (!difference) return 0;
  return difference < 0 ? -1 : 1;
}

export const isNewer = (current: unknown, candidate: unknown) => compareVersions(current, candidate) < 0;

export const isMajorBump = (current: unknown, candidate: unknown) =>
  parseVersion(candidate)[0] > parseVersion(current)[0];
