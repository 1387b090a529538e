import type { Database } from './database';

export async function addSubject(_name: string, _color?: string, _db?: Database): Promise<void> {
  throw new Error('not built yet');
}

/** Takes the subject off the list; its sessions stay. */
export async function deleteSubject(_name: string, _db?: Database): Promise<void> {
  throw new Error('not built yet');
}

/** Renames the subject and relabels its sessions. The new name must not be listed already. */
export async function renameSubject(
  _oldName: string,
  _newName: string,
  _color?: string,
  _db?: Database,
): Promise<void> {
  throw new Error('not built yet');
}

export async function reorderSubjects(_names: readonly string[], _db?: Database): Promise<void> {
  throw new Error('not built yet');
}
