import type { Page } from '@playwright/test';

/** The toolkit's own record of a component that is drawn. */
interface Drawn {
  ref?: { current?: { getRootState?: unknown; navigate(flow: string): void } } | null;
  child: Drawn | null;
  sibling: Drawn | null;
}

/**
 * Opens a flow by its name, as the home feed will do with its cards. Remove when the feed invites new players to the
 * onboarding.
 */
export const openFlow = (page: Page, flow: string) =>
  page.evaluate(name => {
    const findNavigation = (drawn: Drawn | null): NonNullable<Drawn['ref']>['current'] => {
      if (!drawn) return undefined;
      if (drawn.ref?.current?.getRootState) return drawn.ref.current;
      return findNavigation(drawn.child) ?? findNavigation(drawn.sibling);
    };
    const root = document.getElementById('root') as unknown as Record<string, Drawn>;
    const key = Object.keys(root).find(property => property.startsWith('__reactContainer$')) ?? '';
    findNavigation(root[key] ?? null)?.navigate(name);
  }, flow);
