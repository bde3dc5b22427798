import { runInThisContext } from 'node:vm';
import { buildSettings } from '@/platform/config/buildSettings';
import { logIn } from '@/store/actions/player';
import { DEMO_PASSWORD } from '../demo-instance/company/world';
import { type DemoInstance, startDemoInstance } from '../demo-instance/server';
import { settingsFor } from '../demo-instance/settings';
import { makeStore } from './makeStore';

/**
 * Lets the tests of a file ask the demo company, each as if nobody had been there before. The file needs
 * `@jest-environment node`, for the phone's stand-in of `fetch` reaches no server.
 */
export function openDemoCompany() {
  let demo: DemoInstance;

  beforeAll(async () => {
    globalThis.fetch = runInThisContext('fetch');
    demo = await startDemoInstance();
    Object.assign(buildSettings, settingsFor(`http://127.0.0.1:${demo.port}`));
  });
  beforeEach(() => demo.reset());
  afterAll(() => demo.close());

  return {
    demo: () => demo,
    /** The app's store with a player who has just signed in. */
    async signIn(email = 'ana.moreau@demo.example') {
      const store = makeStore();
      await store.dispatch(logIn(email, DEMO_PASSWORD));
      return store;
    },
  };
}
