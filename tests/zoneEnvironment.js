import NativeEnvironment from 'jest-expo/src/preset/nativeEnvironment.js';

const hostZone = process.env.TZ;

function setTimeZone(zone) {
  if (zone === undefined) delete process.env.TZ;
  else process.env.TZ = zone;
}

/**
 * Lets tests choose the device's time zone with `setTimeZone`; by themselves they only reach a copy of the
 * process. A file asks for it with `@jest-environment ./tests/zoneEnvironment.js`.
 */
export default class ZoneEnvironment extends NativeEnvironment {
  async setup() {
    await super.setup();
    this.global.setTimeZone = setTimeZone;
  }

  async teardown() {
    setTimeZone(hostZone);
    await super.teardown();
  }
}
