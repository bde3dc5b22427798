const live = { 'aria-live': 'polite' } as const;

/** What is there when a page opens is part of the page's name; the browser reads each change. */
export const useLiveText = (_text?: string) => live;
