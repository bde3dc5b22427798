import { TestEnvironment } from 'jest-environment-node';

/**
 * Lets a test file choose the device's time zone, which tests cannot do themselves: they only see a copy of
 * the process. A file asks for it with `@jest-environment ./tests/zoneEnvironment.ts`.
 */
export default class ZoneEnvironment extends TestEnvironment {
  private readonly zone = process.env.TZ;

  override async setup() {
    await super.setup();
    Object.assign(this.global, { setTimeZone });
  }

  override async teardown() {
    setTimeZone(this.zone);
    await super.teardown();
  }
}

function setTimeZone(zone: string | undefined) {
  if (zone === undefined) delete process.env.TZ;
  else process.env.TZ = zone;
}
