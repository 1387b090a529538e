import { isRefusal } from '@/core/api';
import type { RoomCore } from './roomCore';

const DELAY_MS = 1500;

/**
 * Tells the server up to which message the viewer has read. The mark is stored until the server has it, so
 * that the next launch can send it.
 */
export function createReadMarks(core: RoomCore) {
  const { groupId, api, world } = core;
  const timer = core.timer();
  let told = 0;
  let telling: Promise<void> | undefined;

  const store = () =>
    core.promise('Storing what was read', () =>
      core.readSeq > told ? world.cache.putMark(groupId, core.readSeq) : world.cache.dropMark(groupId),
    );

  async function tell(): Promise<void> {
    while (core.readSeq > told) {
      const mark = core.readSeq;
      await api.read(groupId, mark).catch((error) => {
        if (!isRefusal(error)) throw error;
      });
      told = mark;
    }
  }

  function flush(): Promise<void> {
    timer.stop();
    if (core.readSeq <= told) return Promise.resolve();
    core.saveCursor();
    telling ??= core.promise('Telling what was read', tell).then((isTold) => {
      telling = undefined;
      if (!isTold) return;
      void store();
      void flush();
    });
    return telling;
  }

  return {
    flush,

    async restore(): Promise<void> {
      core.readSeq = await world.cache.readMark(groupId).catch(() => 0);
    },

    /** Marks all messages up to the newest one as read. */
    mark(): void {
      const { me, messages } = core.view;
      const mark = messages[0]?.seq ?? 0;
      if (!me || mark <= me.readSeq) return;
      told = Math.min(told, me.readSeq);
      core.readSeq = mark;
      core.setMe({ readSeq: mark });
      void store();
      timer.start(DELAY_MS, flush);
    },
  };
}
