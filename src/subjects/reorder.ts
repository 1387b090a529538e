import { clamp } from '@/core/numbers';

/** The order with one name moved to another slot; those between make room. */
export function moved(order: readonly string[], name: string, slot: number): readonly string[] {
  'worklet';
  const others = order.filter((other) => other !== name);
  return [...others.slice(0, slot), name, ...others.slice(slot)];
}

/** How strongly a finger near the edge of a page pulls it along: -1 at the top to 1 at the bottom. */
export function edgePull(finger: number, height: number, edge: number): number {
  'worklet';
  return clamp((finger - height) / edge + 1, 0, 1) - clamp(1 - finger / edge, 0, 1);
}
