/** The address of the server from which the web app was loaded. Undefined in an installed app. */
export const ownOrigin: string | undefined = undefined;
