export const layout = {
  centred: { alignItems: 'center', justifyContent: 'center' },
  /** Out of the flow and without offsets: in the middle of a `centred` parent, which it may overhang. */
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
