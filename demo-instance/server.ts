import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { type Fault, Faults } from './faults.ts';
import { type Call, json, matchPath, Reply, type Route, readBody, refusal, send } from './http.ts';
import { ROUTES } from './routes/index.ts';
import { serveWebApp } from './webApp.ts';
import { createWorld, type World } from './world.ts';

export interface DemoInstance {
  port: number;
  world: World;
  /** Puts every player, score and switch back to how they were at the start. */
  reset(): void;
  setFaults(faults: Fault[]): void;
  close(): Promise<void>;
}

interface Options {
  /** 0 takes a free one. */
  port?: number;
  /** The folder of the exported web app, served beside the instance. */
  webApp?: string;
}

function findRoute(
  method: string,
  path: string,
): { route: Route; params: Record<string, string> } | undefined {
  for (const route of ROUTES) {
    const params = route.method === method ? matchPath(route.path, path) : undefined;
    if (params) return { route, params };
  }
  return undefined;
}

/** A client company's server on this machine: API, central service, pictures and documents on one port. */
export async function startDemoInstance({ port = 0, webApp }: Options = {}): Promise<DemoInstance> {
  const faults = new Faults();
  const instance: Omit<DemoInstance, 'port' | 'close'> = {
    world: createWorld(),
    reset() {
      this.world = createWorld();
      faults.set([]);
    },
    setFaults: list => faults.set(list),
  };

  async function answer(method: string, url: URL, call: Omit<Call, 'params' | 'account'>): Promise<Reply> {
    const found = findRoute(method, url.pathname);
    if (!found) {
      const page = webApp && method === 'GET' ? await serveWebApp(webApp, url) : undefined;
      return page ?? refusal(404, `Nothing answers ${method} ${url.pathname}`);
    }
    const account = call.world.accountOf(call.token);
    if (!account && !found.route.isOpen) return refusal(401, 'Authorization Required');
    const result = await found.route.handle({
      ...call,
      params: found.params,
      account: account as Call['account'],
    });
    return result instanceof Reply ? result : result === undefined ? new Reply(204, '', '') : json(result);
  }

  const server = createServer(async (request, response) => {
    const host = request.headers.host ?? `localhost:${port}`;
    const method = request.method === 'HEAD' ? 'GET' : (request.method ?? 'GET');
    try {
      const url = new URL(request.url ?? '/', `http://${host}`);
      if (method === 'OPTIONS') return send(response, new Reply(204, '', ''));
      const fault = await faults.meet(method, url.pathname);
      if (fault === 'cut off') return request.socket.destroy();
      const body = await readBody(request);
      const token = request.headers.authorization ?? '';
      const label = url.hostname.endsWith('.localhost') ? (host.split('.')[0] as string) : 'startcorvale';
      const call = {
        instance: label,
        token,
        query: url.searchParams,
        body,
        world: instance.world,
        origin: url.origin,
      };
      send(response, fault ?? (await answer(method, url, call)));
    } catch (error) {
      if (!(error instanceof Reply)) console.error(`${method} ${request.url}:`, error);
      send(
        response,
        error instanceof Reply ? error : refusal(500, 'The demo instance failed on this request'),
      );
    }
  });

  await listen(server, port);
  return Object.assign(instance, {
    port: (server.address() as AddressInfo).port,
    close: () =>
      new Promise<void>(resolve => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  });
}

const listen = (server: Server, port: number) =>
  new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, () => resolve());
  });
