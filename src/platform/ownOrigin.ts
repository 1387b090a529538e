/** The server that the app itself came from; an installed app came from none. */
export const ownOrigin: string | undefined = undefined;
