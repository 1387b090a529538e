import type { App } from '../support/browser';

export const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

export const print = (what: string, value: number, unit: string) =>
  console.log(`${what.padEnd(52)}${value.toFixed(value < 100 ? 1 : 0).padStart(8)} ${unit}`);

/** Prints the shortest time of many rounds, which hardly depends on what else the machine does. */
export async function time(what: string, work: () => unknown) {
  let best = Number.POSITIVE_INFINITY;
  for (let round = 0; round < 30; round++) {
    const start = performance.now();
    await work();
    best = Math.min(best, performance.now() - start);
  }
  print(what, best, 'ms');
}

/** Returns a reader of the page's metrics. Times are CPU time: other work of the machine doesn't count. */
export async function pageMetrics({ page }: App) {
  const client = await page.context().newCDPSession(page);
  await client.send('Performance.enable', { timeDomain: 'threadTicks' });
  return async (name: 'ScriptDuration' | 'TaskDuration' | 'JSHeapUsedSize') => {
    const { metrics } = await client.send('Performance.getMetrics');
    return metrics.find((metric) => metric.name === name)?.value ?? 0;
  };
}

/** Returns how many frames a second the page draws during the work. */
export async function framesDuring({ page }: App, work: () => Promise<unknown>): Promise<number> {
  const counter = await page.evaluateHandle(() => {
    const counter = { frames: 0, start: performance.now(), isOver: false };
    const count = () => {
      counter.frames += 1;
      if (!counter.isOver) requestAnimationFrame(count);
    };
    requestAnimationFrame(count);
    return counter;
  });
  await work();
  return counter.evaluate((counter) => {
    counter.isOver = true;
    return (counter.frames * 1000) / (performance.now() - counter.start);
  });
}
