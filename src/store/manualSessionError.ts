/** Thrown when a session entered by hand is refused. The message is the translated text for the user. */
export class ManualSessionError extends Error {
  override name = 'ManualSessionError';
}
