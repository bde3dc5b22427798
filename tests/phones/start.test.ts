import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { DEMO_PASSWORD } from '../../demo-instance/company/world.ts';
import { type DemoInstance, startDemoInstance } from '../../demo-instance/server.ts';
import { settingsFor } from '../../demo-instance/settings.ts';
import type { BuildSettings } from '../../src/platform/contracts.ts';
import type { Storage } from './nativeModules.ts';
import { startPhone, until } from './phone.ts';

let demo: DemoInstance;
before(async () => {
  demo = await startDemoInstance();
});
after(() => demo.close());

const settings = (): BuildSettings => ({
  ...settingsFor(`http://127.0.0.1:${demo.port}`),
  INSTANCE_ID: 'demo',
  SENDER_ID: '',
  PROBE_URL: '',
  CRASH_REPORT_DSN: '',
  ANALYTICS_TOKEN: '',
  ANALYTICS_TEST_TOKEN: '',
  YOUTUBE_API_KEY: '',
  SUPPORT_ADDRESS: 'support@velmora.example',
  PLACEHOLDER_EMAIL_DOMAIN: '',
  TEST_REFERRERS: '',
  BETA_REFERRER: '',
});

for (const os of ['android', 'ios'] as const) {
  test(`a player signs in on ${os} and is still there when the app starts again`, async () => {
    const storage: Storage = { files: new Map(), secrets: new Map() };
    const phone = startPhone(os, settings(), storage);
    await phone.press('AUTH__LOGIN');
    await phone.type('LOGIN__EMAIL', 'ana.moreau@demo.example');
    await phone.type('LOGIN__PASSWORD', DEMO_PASSWORD);
    await phone.press('LOGIN__BUTTON');
    await phone.press('Leaderboard');

    const state = await until(
      () => [...storage.files.values()].find(text => text.includes('Moreau')),
      () => 'The player is not saved',
    );
    const [, token = ''] = storage.secrets.get('token')?.split(' ') ?? [];
    assert.ok(token && !state.includes(token), 'the token lies in the key store alone');
    assert.deepEqual(phone.errors, []);

    const again = startPhone(os, settings(), storage);
    await again.find('Leaderboard');
    assert.deepEqual(again.errors, []);
  });
}
