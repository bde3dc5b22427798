import { type ComponentType, lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShowAfterDelay } from '@/components/motion/ShowAfterDelay';
import { UListLoader } from '@/components/motion/UListLoader';
import { retryUntilLoaded } from '@/utils/retryUntilLoaded';

/** Without a connection, this is seen until it is back. */
const Waiting = () => (
  <View style={styles.page}>
    <ShowAfterDelay>
      <UListLoader />
    </ShowAfterDelay>
  </View>
);

/** A flow whose script a browser fetches when it is first opened, or when `preload` is called. */
export function lazyFlow(load: () => Promise<ComponentType>) {
  let script: Promise<{ default: ComponentType }> | undefined;
  const preload = () => {
    script ??= retryUntilLoaded(load).then(Flow => ({ default: Flow }));
    return script;
  };
  const Flow = lazy(preload);

  const LazyFlow = () => (
    <Suspense fallback={<Waiting />}>
      <Flow />
    </Suspense>
  );
  return Object.assign(LazyFlow, { preload });
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
