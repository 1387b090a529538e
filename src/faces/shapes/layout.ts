export const layout = {
  centred: { alignItems: 'center', justifyContent: 'center' },
  /** Without offsets, an absolute view is centred in a `centred` parent, even in a smaller one. */
  layer: { position: 'absolute' },
  row: { flexDirection: 'row', alignItems: 'center' },
  clipped: { overflow: 'hidden' },
} as const;

export const square = (side: number) => ({ width: side, height: side });

export const disc = (diameter: number, backgroundColor?: string) => ({
  ...square(diameter),
  borderRadius: diameter / 2,
  backgroundColor,
});
