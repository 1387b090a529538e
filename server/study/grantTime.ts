/**
 * Claims that someone studied for `seconds` at some time between `from` and `until`, which are in seconds
 * too.
 */
export interface Claim {
  readonly seconds: number;
  readonly from: number;
  readonly until: number;
}

/**
 * Grants the claims as much time as possible if each instant counts only once. Returns the seconds that each
 * claim gets. The claim that ends first takes the earliest free time, because that leaves the most for the
 * others.
 */
export function grantTime(claims: readonly Claim[]): number[] {
  const edges = Float64Array.from(claims.flatMap(({ from, until }) => [from, until]))
    .sort()
    .filter((edge, index, all) => edge !== all[index - 1]);
  const places = new Map<number, number>();
  for (const [place, edge] of edges.entries()) places.set(edge, place);
  /** The free time between each edge and the next. */
  const left = edges.map((edge, place) => (edges[place + 1] ?? edge) - edge);
  /** For each place without free time, a later place to look for some. For the others, the place itself. */
  const next = edges.map((_, place) => place);
  const open = claims.map(({ seconds }) => seconds);

  function firstWithTime(from: number): number {
    let place = from;
    while (next[place] !== place) {
      next[place] = next[next[place]!]!;
      place = next[place]!;
    }
    return place;
  }

  const inTurn = [...claims.keys()].sort((a, b) => claims[a]!.until - claims[b]!.until);
  for (const index of inTurn) {
    const { from, until } = claims[index]!;
    let place = firstWithTime(places.get(from)!);
    while (open[index]! > 0 && edges[place]! < until) {
      const taken = Math.min(open[index]!, left[place]!);
      open[index]! -= taken;
      left[place]! -= taken;
      if (left[place] === 0) next[place] = place + 1;
      place = firstWithTime(place);
    }
  }
  return claims.map(({ seconds }, index) => seconds - open[index]!);
}
