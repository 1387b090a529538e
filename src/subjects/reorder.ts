/** Returns the order with one name moved to another slot. The names in between shift by one. */
export function moved(order: readonly string[], name: string, slot: number): readonly string[] {
  'worklet';
  const others = order.filter((other) => other !== name);
  return [...others.slice(0, slot), name, ...others.slice(slot)];
}
