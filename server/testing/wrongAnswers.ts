import { SERVER_MARK } from '@/core/wire';

export type WrongAnswer = (answer: () => Promise<Response>) => Promise<Response>;

const page = (status: number) => async () => new Response('<html>Please sign in</html>', { status });

/** What students may get instead of the server's response. Sometimes the server has still done its work. */
export const WRONG_ANSWERS: Record<string, WrongAnswer> = {
  ...Object.fromEntries([403, 404, 413, 429, 502].map((status) => [`a proxy's ${status}`, page(status)])),
  'a login page': page(200),
  "another server's JSON": async () => Response.json({ error: { code: 'not_found' } }, { status: 404 }),
  'a lost answer': async (answer) => {
    await answer();
    throw new TypeError('The connection closed');
  },
  'an answer that stalls': async (answer) => {
    await answer();
    return new Response(new ReadableStream(), { headers: { [SERVER_MARK]: '1' } });
  },
  nothing: () => new Promise(() => {}),
};
