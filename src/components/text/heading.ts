/** 1 names the page, 2 a section or a dialog. */
export type HeadingLevel = 1 | 2;

/** The properties that make a heading of a text or a view. Phones know no levels, and neither do the toolkit's types. */
export const heading = (level: HeadingLevel = 1) => ({ role: 'heading', 'aria-level': level }) as const;
