/** React's own record of a component. */
interface Fiber {
  tag: number;
  flags: number;
  memoizedProps: { 'data-testid'?: string } | null;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
}

export interface RenderCounts {
  commits: number;
  /** Components that were rendered, for the first time or again. */
  renders: number;
  /** The same by each test id that they lie within: a release build keeps no names of components. */
  rendersWithin: Record<string, number>;
}

declare global {
  /** Counted into while it is set. */
  var renderCounts: RenderCounts | undefined;
}

/** Runs in the page before the app, where React takes it for its developer tools, also in a release build. */
export function installRenderCounter() {
  const PERFORMED_WORK = 1;
  // Functions, classes, forwarded references and memoised functions.
  const COMPONENT_TAGS = [0, 1, 11, 15];

  function count(first: Fiber | null, testIds: string[], counts: RenderCounts) {
    for (let fiber = first; fiber; fiber = fiber.sibling) {
      if (fiber.flags & PERFORMED_WORK && COMPONENT_TAGS.includes(fiber.tag)) {
        counts.renders++;
        for (const id of testIds) counts.rendersWithin[id] = (counts.rendersWithin[id] ?? 0) + 1;
      }
      // What a commit has not touched still carries the flags of an earlier one.
      if (fiber.child === fiber.alternate?.child) continue;
      const testId = fiber.memoizedProps?.['data-testid'];
      count(fiber.child, testId ? [...testIds, testId] : testIds, counts);
    }
  }

  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot(_renderer: number, root: { current: Fiber }) {
        if (!globalThis.renderCounts) return;
        globalThis.renderCounts.commits++;
        count(root.current, [], globalThis.renderCounts);
      },
    },
  });
}
