import { Mixpanel } from 'mixpanel-react-native';
import type { Analytics } from './contracts';

let client: Mixpanel | undefined;

export const analytics: Analytics = {
  async start(token) {
    if (!token || client) return;
    const mixpanel = new Mixpanel(token, false);
    await mixpanel.init();
    client = mixpanel;
  },
  track: event => client?.track(event),
  identify: distinctId => void client?.identify(distinctId),
  async alias(distinctId) {
    if (!client) return;
    client.alias(distinctId, await client.getDistinctId());
    // The browser's client does so by itself. Without it, what is set about the player is never sent.
    client.identify(distinctId);
  },
  setPeople: properties => client?.getPeople().set(properties),
  register: properties => client?.registerSuperProperties(properties),
  reset: () => client?.reset(),
};
