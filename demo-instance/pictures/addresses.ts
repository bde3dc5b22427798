import type { Icon } from '../data/lesson.ts';
import { ORIGIN } from '../http/http.ts';

const addressOf = (kind: string, name: string | number) => `${ORIGIN}/pictures/${kind}/${name}.svg`;

/** A landscape that shows what something is about. */
export const coverOf = (icon: Icon) => addressOf('covers', icon);

/** The same landscape alone, for a card that writes over it. */
export const sceneryOf = (icon: Icon) => addressOf('scenery', icon);

/** The picture of a content on which things are searched. */
export const searchPictureOf = (contentId: number) => addressOf('search', contentId);

export const portraitOf = (playerId: number) => addressOf('people', playerId);

/** A medal; a higher grade is worth more. */
export const medalOf = (icon: Icon, grade: number) => addressOf('medals', `${icon}-${grade}`);

/** A stored picture as the server sends it. */
export const picture = (url: string) => ({ url, filename: url.split('/').at(-1) });
