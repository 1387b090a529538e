import { formatFixed } from '@/utils/format';

const WIDTH = 240;
const MAX_HEIGHT = 300;
const MIN_SIDE = 120;

export const ALBUM = { width: WIDTH, gap: 2 } as const;

/**
 * Returns the size at which a single photo is shown: scaled down to fit, but with no side shorter than
 * `MIN_SIDE`. The photo fills that size, cropped if necessary.
 */
export function photoBox(w: number, h: number) {
  const scale = Math.min(WIDTH / w, MAX_HEIGHT / h, 1);
  const side = (pixels: number) => Math.max(MIN_SIDE, Math.round(pixels * scale));
  return { width: side(w), height: side(h) };
}

/** Two photos share a row. The last of an odd number fills a row alone. */
export function albumTile(index: number, count: number) {
  const isLow = count === 2 || (count % 2 === 1 && index === count - 1);
  return { flexGrow: 1, flexBasis: '40%', height: isLow ? 160 : (WIDTH - ALBUM.gap) / 2 } as const;
}

export function sizeLabel(bytes = 0): string {
  if (bytes >= 1e6) return `${formatFixed(bytes / 1e6, 1)} MB`;
  return bytes > 0 ? `${Math.max(1, Math.round(bytes / 1000))} KB` : '';
}
