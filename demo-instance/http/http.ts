import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Account } from '../company/accounts.ts';
import type { Day } from '../company/dates.ts';
import type { World } from '../company/world.ts';

export interface Call {
  /** What the request carries as `Authorization`. */
  token: string;
  params: Record<string, string>;
  query: URLSearchParams;
  body: Record<string, unknown>;
  world: World;
  /** The signed-in player; a route that needs one answers 401 without. */
  account: Account;
  /** The player's own calendar day. */
  today: Day;
  origin: string;
  /** The page that the request comes from, as far as the browser tells. */
  referrer: string;
}

export class Reply {
  readonly status: number;
  readonly body: string | Uint8Array;
  readonly type: string;
  readonly headers: Record<string, string>;

  constructor(status: number, body: string | Uint8Array, type: string, headers: Record<string, string> = {}) {
    this.status = status;
    this.body = body;
    this.type = type;
    this.headers = headers;
  }
}

/** Stands in texts and addresses for the origin by which the company was asked. */
export const ORIGIN = '{origin}';

export const json = (value: unknown, status = 200) =>
  new Reply(status, JSON.stringify(value), 'application/json');

/** A refusal as a player's app understands it: `userCode` names the reason. */
export function refusal(statusCode: number, message: string, userCode?: number): Reply {
  return json({ error: { message, statusCode, ...(userCode && { userCode }) } }, statusCode);
}

export type Handler = (call: Call) => unknown;

export interface Route {
  method: string;
  path: string;
  /** Answers without a signed-in player, too. */
  isOpen?: boolean;
  handle: Handler;
}

export const get = (path: string, handle: Handler): Route => ({ method: 'GET', path, handle });
export const post = (path: string, handle: Handler): Route => ({ method: 'POST', path, handle });
export const put = (path: string, handle: Handler): Route => ({ method: 'PUT', path, handle });
export const open = (route: Route): Route => ({ ...route, isOpen: true });

/** The plain text of a part of an address; one that is encoded badly is refused. */
export function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    throw refusal(400, `"${text}" is not encoded well`);
  }
}

/** Only the table's own entry: a request may ask for "constructor", which every object has. */
export const lookUp = <T>(table: Record<string, T>, name: string): T | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined;

/** The values of a path such as "/api/Challenges/:id/played", or nothing when it is another one. */
export function matchPath(pattern: string, path: string): Record<string, string> | undefined {
  const wanted = pattern.split('/');
  const given = path.split('/');
  if (wanted.length !== given.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, part] of wanted.entries()) {
    const value = given[index] as string;
    if (part.startsWith(':')) params[part.slice(1)] = decode(value);
    else if (part !== value) return undefined;
  }
  return params;
}

function parseObject(text: string): Record<string, unknown> {
  try {
    const value = JSON.parse(text);
    if (value && typeof value === 'object') return value;
  } catch {
    // Refused like any other text that is no object.
  }
  throw refusal(400, 'This is no JSON object');
}

/** The JSON object in a query value; what it lacks, or holds in another type, is taken from the defaults. */
export function readOptions<T extends object>(text: string | null, defaults: T): T {
  const given = parseObject(text || '{}');
  const entries = Object.entries(defaults).map(([key, value]) => [
    key,
    typeof given[key] === typeof value ? given[key] : value,
  ]);
  return Object.fromEntries(entries) as T;
}

const LARGEST_BODY = 20 * 1024 * 1024;

async function parseForm(bytes: Buffer<ArrayBuffer>, type: string): Promise<Record<string, unknown>> {
  try {
    const form: object = await new Response(bytes, { headers: { 'Content-Type': type } }).formData();
    // The toolkit's type of a phone's form hides Node's, which can be listed.
    return Object.fromEntries(form as Iterable<[string, unknown]>);
  } catch {
    throw refusal(400, 'This is no form');
  }
}

/** The fields of a JSON object, or of a form with files. */
export async function readBody(request: IncomingMessage): Promise<Record<string, unknown>> {
  const chunks: Buffer[] = [];
  let size = 0;
  // Whoever sends too much reads the refusal only after the last byte.
  for await (const chunk of request) {
    size += chunk.length;
    if (size <= LARGEST_BODY) chunks.push(chunk);
  }
  if (size > LARGEST_BODY) throw refusal(413, 'The body is too large');
  const bytes = Buffer.concat(chunks);
  const type = request.headers['content-type'] ?? '';
  if (type.startsWith('multipart/form-data')) return parseForm(bytes, type);
  return size && type.startsWith('application/json') ? parseObject(bytes.toString('utf8')) : {};
}

const OPEN_TO_ALL = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Headers': 'Authorization, Content-Type, Cache-Control, X-Client-Info',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, HEAD, OPTIONS',
  'Access-Control-Max-Age': '600',
};

export function send(response: ServerResponse, reply: Reply) {
  const type = reply.type ? { 'Content-Type': reply.type } : {};
  response.writeHead(reply.status, { ...OPEN_TO_ALL, ...type, ...reply.headers }).end(reply.body);
}
