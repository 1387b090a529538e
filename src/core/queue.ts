export type Queue = <Result>(task: () => Promise<Result>) => Promise<Result>;

/** Runs the tasks given to it one after another; a failed one doesn't stop the next. */
export function createQueue(): Queue {
  let tail: Promise<unknown> = Promise.resolve();
  return (task) => {
    const result = tail.then(task);
    tail = result.catch(() => {});
    return result;
  };
}
