import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShowAfterDelay } from '@/components/motion/ShowAfterDelay';
import { UListLoader } from '@/components/motion/UListLoader';
import { retryUntilLoaded } from '@/platform/system/retryUntilLoaded';

/** Without a connection, this is seen until it is back. */
const Waiting = () => (
  <View style={styles.page}>
    <ShowAfterDelay>
      <UListLoader />
    </ShowAfterDelay>
  </View>
);

/**
 * A flow whose script a browser fetches when it is first opened, or when `preload` is called. React's `lazy` would
 * hold it back for 300 ms, even when the script is there.
 */
export function lazyFlow(load: () => Promise<ComponentType>) {
  let loaded: ComponentType | undefined;
  let script: Promise<ComponentType> | undefined;
  const preload = () => {
    script ??= retryUntilLoaded(load).then(Flow => (loaded = Flow));
    return script;
  };

  function LazyFlow() {
    const [Flow, setFlow] = useState(() => loaded);
    useEffect(() => {
      if (!Flow) preload().then(found => setFlow(() => found));
    }, [Flow]);
    return Flow ? <Flow /> : <Waiting />;
  }
  return Object.assign(LazyFlow, { preload });
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
