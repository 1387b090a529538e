/*
 * Builds the single `chats` object on import, handing the chat engine its database, clock, sockets
 * and photo files.
 */
import { API_BASE_URL } from '@/core/config';
import { after } from '@/core/time';
import { appState } from '@/platform/appState';
import { photoFiles } from '@/platform/photoFiles';
import { createChatCache, openChatDatabase } from './engine/cache';
import { createChats } from './engine/registry';

/** The app's chats, on the real device. */
export const chats = createChats({
  cache: createChatCache(openChatDatabase()),
  appState,
  now: () => Date.now(),
  after,
  // Only the leading `http` is replaced, so `https` becomes `wss` and `http` becomes `ws`.
  openSocket: (path) => new WebSocket(API_BASE_URL.replace(/^http/, 'ws') + path),
  readPhoto: photoFiles.read,
  keepPicked: photoFiles.keepPicked,
  forgetPhotos: photoFiles.clear,
});
