import type { OtherTabs } from '../contracts';

const channel = new BroadcastChannel('velmora');

export const otherTabs: OtherTabs = {
  tell: text => channel.postMessage(text),
  subscribe(listener) {
    const handle = ({ data }: MessageEvent<string>) => listener(data);
    channel.addEventListener('message', handle);
    return () => channel.removeEventListener('message', handle);
  },
};
