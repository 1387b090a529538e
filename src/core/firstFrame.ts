let announce: () => void;

/** Settles once the app has drawn something: what nobody waits for is loaded only then. */
export const firstFrame = new Promise<void>((resolve) => {
  announce = resolve;
});

export const announceFirstFrame = () => announce();
