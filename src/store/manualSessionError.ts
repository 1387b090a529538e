/** A hand-entered session is refused; the message is the translated text for the user. */
export class ManualSessionError extends Error {
  override name = 'ManualSessionError';
}
