import type { Database } from './database';

export interface ManualSessionInput {
  startTimeMs: number;
  durationSec: number;
  subject: string;
  notes?: string | null;
}

/** Stores a session entered by hand and returns its id. */
export async function insertManualSession(_input: ManualSessionInput, _db?: Database): Promise<number> {
  throw new Error('not built yet');
}

export async function updateSession(_id: number, _input: ManualSessionInput, _db?: Database): Promise<void> {
  throw new Error('not built yet');
}

/** Changes the note. The session's start moves by a few milliseconds, so hold on to its id, not its start. */
export async function updateSessionNotes(_id: number, _notes: string | null, _db?: Database): Promise<void> {
  throw new Error('not built yet');
}

export async function deleteSession(_id: number, _db?: Database): Promise<void> {
  throw new Error('not built yet');
}
