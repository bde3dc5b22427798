import { type ComponentType, lazy, Suspense } from 'react';
import { insist } from '@/utils/insist';

/** A flow whose script a browser fetches when it is first opened, or when `preload` is called. */
export function lazyFlow(load: () => Promise<ComponentType>) {
  let script: Promise<{ default: ComponentType }> | undefined;
  const preload = () => {
    script ??= insist(load).then(Flow => ({ default: Flow }));
    return script;
  };
  const Flow = lazy(preload);

  const LazyFlow = () => (
    <Suspense>
      <Flow />
    </Suspense>
  );
  return Object.assign(LazyFlow, { preload });
}
