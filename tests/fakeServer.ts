type Reply = { status?: number; body?: unknown } | ((body: unknown) => { status?: number; body?: unknown });

/**
 * Answers the app's requests for as long as a test runs: `replies` by "METHOD /path"; all else is refused as if
 * nobody were signed in. Gives the requests that arrived, in order.
 */
export function fakeServer(replies: Record<string, Reply>) {
  const requests: { name: string; body?: unknown; token: string | null }[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init = {}) => {
    const name = `${init.method} ${new URL(String(address)).pathname}`;
    const body = init.body ? JSON.parse(String(init.body)) : undefined;
    requests.push({ name, body, token: new Headers(init.headers).get('Authorization') });
    const reply = replies[name] ?? {
      status: 401,
      body: { error: { message: 'Unknown player', statusCode: 401 } },
    };
    const answer = typeof reply === 'function' ? reply(body) : reply;
    return new Response(JSON.stringify(answer.body ?? {}), {
      status: answer.status ?? 200,
      headers: { 'Content-Type': 'application/json' },
    });
  });
  return requests;
}
