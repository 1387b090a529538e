/**
 * What one version of the app sends and gets. Students may use that version for years, so `replay.test.ts` sends the same
 * requests to the present server. `record.test.ts` writes the recording.
 */
export interface Recording {
  /** Examples of each kind of request, in an order in which they succeed. */
  requests: Example[];
  /**
   * The fields of the responses and of the sockets' messages, by request. `*` stands for an item of a list, or for an id.
   * A field that this version of the app doesn't read may be deleted here.
   */
  responses: Record<string, string>;
}

export interface Example {
  /** The server's time, in epoch milliseconds. */
  at: number;
  /** `{group.id}` stands for an id that the server made up: the latest response with the field `group.id` had it. */
  request: string;
  headers?: Record<string, string>;
  /** JSON, or a photo as Base64. */
  body?: unknown;
  status?: number;
  /** What the app sends over a socket; missing for other requests. */
  messages?: string[];
}

/** Matches ids, secrets, invite codes and names of photos. */
const MADE_UP = /^([A-Z0-9]{8}|[\w-]{32,})(\.jpg)?$/;

/** Lists all values with the paths of their fields, as `members.*.name`. */
function valuesIn(given: unknown, path: string[] = []): [path: string, value: unknown][] {
  const fields = Object.entries(typeof given === 'object' && given ? given : {});
  if (fields.length === 0) return [[path.join('.'), given]];
  return fields.flatMap(([name, value]) =>
    valuesIn(value, [...path, Array.isArray(given) || MADE_UP.test(name) ? '*' : name]),
  );
}

/** Collects the fields of all responses, to record or compare them, and the ids that later requests need. */
export function createListener() {
  /** The latest values that the server made up, by the paths of their fields. */
  const made = new Map<string, string>();
  /** The paths of all fields, by request. */
  const fields = new Map<string, Set<string>>();
  return {
    /** Keeps the sign-in code, which the server sends by e-mail and not in a response. */
    deliverCode: (_email: string, code: string) => void made.set('code', code),

    hear(request: string, response: string): void {
      // The reply to a ping isn't JSON.
      const text = response === 'pong' ? '{"pong":true}' : response;
      // Empty responses and photos have no fields.
      if (!text.startsWith('{')) return;
      const route = request.replace(/\?.*/, '');
      const known = fields.get(route) ?? new Set();
      fields.set(route, known);
      for (const [path, value] of valuesIn(JSON.parse(text))) {
        known.add(path);
        // Ignore values from lists, because their order may change.
        if (!path.includes('*') && typeof value === 'string' && MADE_UP.test(value)) made.set(path, value);
      }
    },

    /** Replaces the values that the server made up by the paths of their fields. */
    hide: (text: string) =>
      [...made].reduce(
        (hidden, [path, value]) =>
          hidden.replace(new RegExp(`(?<![\\w-])${value}(?![\\w-])`, 'g'), `{${path}}`),
        text,
      ),
    /** Replaces the paths by the latest values that the server made up. */
    fill: (text: string) => text.replace(/\{([\w.]+)\}/g, (all, path) => made.get(path) ?? all),

    responses: () =>
      Object.fromEntries([...fields].map(([route, paths]) => [route, [...paths].sort().join(' ')]).sort()),

    /**
     * Lists the recorded fields that no response had. A field that was null or an empty list may have fields
     * of its own now.
     */
    missing: (recorded: Recording['responses']) =>
      Object.entries(recorded).flatMap(([route, paths]) => {
        const heard = [...(fields.get(route) ?? [])];
        const isHeard = (path: string) => heard.some((own) => own === path || own.startsWith(`${path}.`));
        return paths.split(' ').flatMap((path) => (isHeard(path) ? [] : `${route}: ${path}`));
      }),
  };
}
