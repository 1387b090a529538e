import { promisify } from 'node:util';
import { gunzip, gzip, type ZlibOptions } from 'node:zlib';
import type { Context, MiddlewareHandler } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import * as v from 'valibot';

const MAX_BODY_BYTES = 64 * 1024;
const MAX_BODY_LEVELS = 16;
/** Twice as many as the largest push has. */
const MAX_BODY_VALUES = 50_000;
const PACKED_FROM = 2_000;
const pack = promisify<Uint8Array, Buffer<ArrayBuffer>>(gzip);
const unpack = promisify<Uint8Array, ZlibOptions, Buffer>(gunzip);

/** Thrown anywhere in a route, it becomes the response `{ error: { code } }`. */
export class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    readonly code: string,
  ) {
    super(`${status} ${code}`);
  }
}

/** Checks a body, a parameter or a query. */
export function checked<Schema extends v.GenericSchema>(
  schema: Schema,
  input: unknown,
  code = 'invalid_request',
): v.InferOutput<Schema> {
  const result = v.safeParse(schema, input, { abortEarly: true });
  if (!result.success) throw new Refusal(400, code);
  return result.output;
}

/** Lets a request share the server's one thread and its memory with others. */
export interface Turn {
  /** Counts bytes of the body that stay in memory. Refuses the request if its account has too many there. */
  hold(bytes: number): void;
  /** Lets the account's other requests run during `wait`. */
  letOthers<Result>(wait: () => Promise<Result>): Promise<Result>;
  /**
   * Lets other accounts' requests run. The work since the last pause counts towards the share of the account
   * or, if given, of the `payer`. The pause itself doesn't count.
   */
  pause(payer?: string): Promise<void>;
}

export async function readBytes(c: Context, maxBytes: number): Promise<Buffer> {
  if (Number(c.req.header('Content-Length')) > maxBytes) throw new Refusal(413, 'too_large');
  const turn: Turn | undefined = c.get('turn');
  const reader = c.req.raw.body?.getReader();
  const next = () =>
    reader?.read().catch(() => {
      throw new Refusal(400, 'cut_off');
    });
  async function readAll(): Promise<Buffer> {
    const chunks: Uint8Array[] = [];
    let size = 0;
    for (let chunk = await next(); chunk?.value; chunk = await next()) {
      size += chunk.value.length;
      turn?.hold(chunk.value.length);
      if (size > maxBytes) throw new Refusal(413, 'too_large');
      chunks.push(chunk.value);
    }
    const bytes = Buffer.concat(chunks);
    if (c.req.header('Content-Encoding') !== 'gzip') return bytes;
    const unpacked = await unpack(bytes, { maxOutputLength: maxBytes }).catch((error) => {
      throw error.code === 'ERR_BUFFER_TOO_LARGE'
        ? new Refusal(413, 'too_large')
        : new Refusal(400, 'cut_off');
    });
    turn?.hold(unpacked.length);
    return unpacked;
  }
  return turn ? turn.letOthers(readAll) : readAll();
}

/** Compresses long JSON responses, which then get through a slow connection many times as fast. */
export const packAnswers: MiddlewareHandler = async (c, next) => {
  await next();
  const isText = c.res.headers.get('Content-Type')?.startsWith('application/json');
  if (!isText || !c.req.header('Accept-Encoding')?.includes('gzip')) return;
  const bytes = Buffer.from(await c.res.arrayBuffer());
  const isLong = bytes.length >= PACKED_FROM;
  c.res = new Response(isLong ? await pack(bytes) : bytes, c.res);
  if (isLong) c.res.headers.set('Content-Encoding', 'gzip');
};

/** Deeply nested JSON, or a long list of empty lists, takes far longer to parse than its size suggests. */
function isTooComplex(json: string): boolean {
  let levels = 0;
  let values = 0;
  let isText = false;
  for (let at = 0; at < json.length && levels <= MAX_BODY_LEVELS && values <= MAX_BODY_VALUES; at++) {
    const sign = json[at]!;
    if (sign === '"') isText = !isText;
    else if (isText) at += Number(sign === '\\');
    else if (sign === '[' || sign === '{') levels += 1;
    else if (sign === ']' || sign === '}') levels -= 1;
    else if (sign === ',') values += 1;
  }
  return levels > MAX_BODY_LEVELS || values > MAX_BODY_VALUES;
}

/** Returns the checked JSON body. Demands JSON's content type, because forms on other sites can't send it. */
export async function readBody<Schema extends v.GenericSchema>(
  c: Context,
  schema: Schema,
  maxBytes = MAX_BODY_BYTES,
): Promise<v.InferOutput<Schema>> {
  if (!c.req.header('Content-Type')?.startsWith('application/json')) throw new Refusal(415, 'not_json');
  const text = (await readBytes(c, maxBytes)).toString();
  if (isTooComplex(text)) throw new Refusal(400, 'invalid_request');
  let body: unknown;
  try {
    body = JSON.parse(text);
  } catch {
    throw new Refusal(400, 'not_json');
  }
  return checked(schema, body);
}

export const text = (min: number, max: number) => v.pipe(v.string(), v.minLength(min), v.maxLength(max));

/** One line of text, without characters that change the direction of the text around it. */
export const line = (max: number) =>
  v.pipe(v.string(), v.trim(), text(1, max), v.regex(/^[^\p{Cc}\u202a-\u202e\u2066-\u2069]*$/u));

export const emoji = v.pipe(
  text(1, 16),
  v.regex(/^[\p{Extended_Pictographic}\p{RI}][\p{Extended_Pictographic}\p{Emoji_Component}]*$/u),
);

export const whole = (min = 0, max = Number.MAX_SAFE_INTEGER) =>
  v.pipe(v.number(), v.integer(), v.minValue(min), v.maxValue(max));

/** A whole number in a path or a query. */
export const digits = v.pipe(v.string(), v.regex(/^\d{1,15}$/), v.transform(Number));
