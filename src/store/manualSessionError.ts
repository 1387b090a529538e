/** Thrown when a session can't be entered, corrected or deleted. The message is translated for the user. */
export class ManualSessionError extends Error {
  override name = 'ManualSessionError';
}
