import type * as icons from '@mdi/js';

export type Icon = keyof typeof icons;

/** Something on a picture to search: its place in percent of the picture's width, from the centre. */
export interface Thing {
  icon: Icon;
  name: string;
  x: number;
  y: number;
  /** Asks for it; without a question it only stands there. */
  question?: string;
}

/** How a content is played, with all that its game needs. */
export type Game =
  | { game: 'choice'; question: string; right: string[]; wrong: string[] }
  /** Choices that take turns; one is right. */
  | { game: 'turns'; question: string; right: string; wrong: string[] }
  /** A text whose wrong words are written "[right|wrong]". */
  | { game: 'errors'; text: string }
  | { game: 'typing'; question: string; answer: string; isExact?: boolean }
  | { game: 'reading'; text: string }
  | { game: 'search'; things: Thing[] }
  /** Cards by the group that each belongs to; two to four groups. */
  | { game: 'sorting'; question: string; groups: Record<string, (string | { icon: Icon })[]> }
  /** Cards from the top to the bottom. */
  | { game: 'ordering'; question: string; top: string; bottom: string; cards: string[] };

/** One thing to know, and the game that teaches it. */
export type Lesson = Game & {
  title: string;
  icon: Icon;
  explanation: string;
  /** For those who want to know more. */
  more?: string;
};
