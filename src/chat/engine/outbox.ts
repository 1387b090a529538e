import { CloudError, isRefusal } from '@/core/api';
import { logger } from '@/core/logger';
import { SECOND_MS } from '@/core/time';
import { whenAnswered } from '@/core/untilDone';
import { isNotFound } from '@/groups/groupApi';
import { randomUuid } from '@/platform/uuid';
import { normalizeText, quotaResetAt, SLOW_MODE_MS, textLength } from '../rules';
import { apply, withStored } from './merge';
import type { RoomCore } from './roomCore';
import type { ChatOutboxItem, ChatPhotoPick } from './types';

const UPLOADS_AT_ONCE = 4;
/**
 * The wait before a retry. An opening socket triggers the retry sooner, but no socket opens if the student
 * has left the chat, or if the old socket is still open after an error of the server.
 */
const TRY_AGAIN_MS = 30 * SECOND_MS;

const isSending = (item: ChatOutboxItem) => item.status === 'sending';
const awaitsUpload = (item: ChatOutboxItem) => item.image !== null && !item.image.name;

/**
 * The sending side of a room. `restored` resolves once the unsent messages of an earlier launch are in the
 * queue, or can't be read yet. `onSent` is called after each sent message, which shows that the server can be
 * reached.
 */
export function createOutbox(core: RoomCore, restored: () => Promise<void>, onSent: () => void) {
  const { groupId, api, world } = core;
  const { cache } = world;
  const flushTimer = core.timer();
  let flushing: Promise<void> | undefined;
  let flushAgain = false;
  const slowTimer = core.timer();
  let isSlowed = false;

  const find = (clientId: string) => core.view.pending.find((item) => item.clientId === clientId);

  /** Stores a waiting message in its latest state, unless it was sent or discarded meanwhile. */
  const store = (clientId: string) =>
    core.promise('Storing a message', async () => {
      const item = find(clientId);
      if (item) await cache.putOutgoing(item);
    });

  function update(clientId: string, change: Partial<ChatOutboxItem>): void {
    const old = find(clientId);
    if (!old) return;
    core.set({ pending: core.view.pending.map((item) => (item === old ? { ...old, ...change } : item)) });
    void store(clientId);
  }

  function discard(clientId: string): void {
    core.set({ pending: core.view.pending.filter((item) => item.clientId !== clientId) });
    core.dropItem(clientId);
  }

  /** Pauses sending, because a public group accepts the next message only after `SLOW_MODE_MS`. */
  function slowDown(): void {
    isSlowed = true;
    slowTimer.start(SLOW_MODE_MS, () => {
      isSlowed = false;
      void flushOutbox();
    });
  }

  /**
   * Drops all photos that aren't uploaded yet. Their texts are sent without them or, if the message had
   * already failed, keep waiting for the student.
   */
  function photoQuotaHit(): void {
    for (const { clientId, text } of core.view.pending.filter(awaitsUpload)) {
      if (text) update(clientId, { image: null });
      else discard(clientId);
    }
    core.setMe({ imagesLeft: 0 });
    const at = world.now();
    core.set({ photoQuota: { at, resetAt: core.view.me?.imagesResetAt ?? quotaResetAt(at) } });
  }

  /** Runs one step of sending a message, and handles its errors. Returns whether the flush can continue. */
  async function attempt(item: ChatOutboxItem, step: (item: ChatOutboxItem) => Promise<void>) {
    try {
      await step(item);
    } catch (error) {
      logger.debug('[chat] send failed:', error);
      if (isNotFound(error)) core.gone();
      if (!isRefusal(error) || !core.life.isOpen()) return false;
      if (error.code === 'slow_mode') {
        slowDown();
        return true;
      }
      if (error.code === 'image_quota') {
        photoQuotaHit();
        if (awaitsUpload(item)) return true;
      }
      if (error.code === 'rules_required') core.setMe({ rulesAccepted: false });
      update(item.clientId, { status: 'failed', error: error.code });
    }
    return true;
  }

  async function upload({ clientId, image }: ChatOutboxItem): Promise<void> {
    const isWithdrawn = () => !find(clientId)?.image;
    if (!image || isWithdrawn()) return;
    const bytes = await world.readPhoto(image.uri).catch(() => {
      throw new CloudError(400, 'image_missing');
    });
    const { name, left, resetAt } = await api.uploadImage(groupId, bytes, clientId);
    if (left !== undefined) {
      core.setMe({ imagesLeft: left, imagesResetAt: resetAt ?? core.view.me?.imagesResetAt });
    }
    if (!isWithdrawn()) update(clientId, { image: { ...image, name } });
  }

  async function uploadAhead(): Promise<void> {
    const targets = core.view.pending.filter((item) => isSending(item) && awaitsUpload(item));
    async function work(): Promise<void> {
      const item = targets.shift();
      if (item && (await attempt(item, upload))) await work();
    }
    await Promise.all(Array.from({ length: UPLOADS_AT_ONCE }, work));
  }

  async function post({ clientId, text, replyTo, image: photo }: ChatOutboxItem): Promise<void> {
    const image = photo?.name ? { name: photo.name, w: photo.w, h: photo.h, thumb: photo.thumb } : undefined;
    const { message, profiles } = await api.send(groupId, { clientId, text, replyTo, image });
    if (core.view.me?.isPublic) slowDown();
    apply(core, [message], profiles);
    if (find(clientId)) discard(clientId);
    onSent();
  }

  /** Sends one message at a time, oldest first. */
  async function flushNow(): Promise<'done' | 'offline'> {
    await restored();
    for (;;) {
      const next = core.view.pending.find(isSending);
      if (!next || isSlowed) return 'done';
      if (awaitsUpload(next)) await uploadAhead();
      const item = find(next.clientId);
      if (!item || !isSending(item)) continue;
      if (awaitsUpload(item) || !(await attempt(item, post))) return 'offline';
    }
  }

  function flushOutbox(): Promise<void> {
    flushAgain = flushing !== undefined;
    flushing ??= flushNow().then((result) => {
      flushing = undefined;
      if (result === 'offline') flushTimer.start(TRY_AGAIN_MS, () => whenAnswered(flushOutbox));
      else if (flushAgain) void flushOutbox();
    });
    return flushing;
  }

  return {
    flushOutbox,
    discard,
    isBusy: () => core.promises > 0 || core.view.pending.some(isSending),

    /**
     * Passes the unsent messages of an earlier launch to `show`. If they can't be read yet, as on a full
     * phone, `show` gets none, and they are added later.
     */
    async restore(show: (stored: ChatOutboxItem[]) => Promise<void>): Promise<void> {
      const stored = await cache.readOutbox(groupId).catch(() => undefined);
      await show(stored ?? []);
      if (stored) return;
      void core
        .promise('Reading the outbox', async () => {
          const late = await cache.readOutbox(groupId);
          core.set({ pending: withStored(core, late) });
        })
        .then(flushOutbox);
    },

    /** Queues a message, or returns why it can't. */
    send(
      written: string,
      replyTo: number | null,
      image: ChatPhotoPick | null = null,
      { clientId = randomUuid() } = {},
    ): 'empty_message' | 'too_long' | null {
      const text = normalizeText(written);
      const { me, pending } = core.view;
      if (!text && !image) return 'empty_message';
      if (me && textLength(text) > me.maxLength) return 'too_long';
      const content = { clientId, groupId, text, replyTo, image };
      // Later than the previous one, because the next launch sends messages in the order of `createdAt`.
      const createdAt = Math.max(world.now(), (pending.at(-1)?.createdAt ?? 0) + 1);
      const item: ChatOutboxItem = { ...content, createdAt, status: 'sending', error: null };
      core.set({ pending: [...pending, item] });
      void store(clientId);
      // The flush starts asynchronously. By then, all photos that are sent together are in the queue.
      void flushOutbox();
      return null;
    },

    retry(clientId: string): void {
      update(clientId, { status: 'sending', error: null });
      void flushOutbox();
    },

    /** Counts photos against today's limit before they are uploaded. Each response corrects the count. */
    takeImageSlots(count: number): void {
      const left = core.view.me?.imagesLeft;
      if (left !== undefined) core.setMe({ imagesLeft: Math.max(0, left - count) });
    },
  };
}
