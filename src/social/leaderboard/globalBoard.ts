/*
 * Loads and pages the global leaderboard and keeps its state in a store. First pages are
 * remembered in memory and in the screen cache, so open can show something before the server
 * answers. Since requests may overlap, a counter marks the newest one, and late answers to older
 * ones are dropped.
 */
import { createStore } from 'zustand';
import { MINUTE_MS } from '@/core/time';
import { groupApi } from '@/groups/groupApi';
import { isFresh } from '@/groups/groupCache';
import { joinRows } from '@/groups/people';
import type { GlobalBoardPage, GlobalPeriod } from '@/groups/records';
import { readScreenCache, writeScreenCache } from '../common/screenCache';

const BOARD_LASTS_MS = 5 * MINUTE_MS;

/** The first pages, by user and period. Kept when the screen unmounts. */
const memory = new Map<string, { at: number; board: GlobalBoardPage }>();

interface GlobalBoard {
  period: GlobalPeriod;
  board?: GlobalBoardPage;
  failed?: boolean;
  isLoadingMore?: boolean;
}

/** The state of the global leaderboard for one user, and the functions that load it. */
export function createGlobalBoard(userId: string) {
  const state = createStore<GlobalBoard>(() => ({ period: 'week' }));
  let newestRequest = 0;

  async function load(): Promise<void> {
    const request = ++newestRequest;
    const { period } = state.getState();
    // Taken before the request, so the time spent waiting counts towards the page's age.
    const at = Date.now();
    const board = await groupApi.global(period).catch(() => undefined);
    // Without this, a slow answer for the week could replace the month the user has since chosen.
    if (request !== newestRequest) return;
    // The board isn't touched, so rows already on screen outlast a failed refresh.
    if (!board) return state.setState({ failed: true });
    state.setState({ board, failed: false });
    memory.set(`${userId}|${period}`, { at, board });
    writeScreenCache(`global_board_${period}`, userId, board);
  }

  async function showCached(period: GlobalPeriod): Promise<void> {
    const board = await readScreenCache<GlobalBoardPage>(`global_board_${period}`, userId);
    const shown = state.getState();
    // The cache is read while load runs, so it must not replace a board that is already shown or
    // belong to a period the user has left.
    if (board && !shown.board && shown.period === period) state.setState({ board });
  }

  return {
    state,
    load,

    async open(period: GlobalPeriod = state.getState().period): Promise<void> {
      const known = memory.get(`${userId}|${period}`);
      if (isFresh(known?.at ?? 0, BOARD_LASTS_MS)) {
        const shown = state.getState();
        if (shown.board && shown.period === period) return;
        // No request starts here, but raising the count makes a load still under way for the other
        // period count as outdated.
        newestRequest += 1;
        return state.setState({ period, board: known?.board, failed: false });
      }
      // Rows stay visible while the same period reloads, but are cleared for another period, as
      // they would be wrong under its chip.
      state.setState((shown) => ({
        period,
        board: shown.period === period ? shown.board : undefined,
        failed: false,
      }));
      await Promise.all([showCached(period), load()]);
    },

    async loadMore(): Promise<void> {
      const { period, board, isLoadingMore } = state.getState();
      // Stops at the last page, and keeps repeated end-of-list events from fetching the same page
      // twice.
      if (!board?.nextOffset || isLoadingMore) return;
      // Remembered but not raised: a further page belongs to the current first page and must not
      // cancel its load.
      const request = newestRequest;
      state.setState({ isLoadingMore: true });
      const page = await groupApi.global(period, board.nextOffset).catch(() => undefined);
      // Read again after the wait, so that changes made meanwhile, such as showOptedIn, aren't
      // overwritten.
      const shown = state.getState().board;
      // Comes before the check for outdated answers, or a dropped page would leave the spinner on
      // and block further paging.
      state.setState({ isLoadingMore: false });
      if (!page || !shown || request !== newestRequest) return;
      state.setState({
        board: { ...shown, rows: joinRows(shown.rows, page.rows), nextOffset: page.nextOffset },
      });
    },

    showOptedIn: () =>
      state.setState(({ board }) => ({
        board: board?.me ? { ...board, me: { ...board.me, optedIn: true } } : board,
      })),
  };
}
