/** What to send of a text whose header says that it's packed. React Native packs it by itself. */
export const packed = async (text: string): Promise<string | ArrayBuffer> => text;
