import type * as icons from '@mdi/js';

export type Icon = keyof typeof icons;

/** Something on a picture to search: its place in percent of the picture's width, from the centre. */
interface Thing {
  icon: Icon;
  name: string;
  x: number;
  y: number;
  /** Asks for it; without a question it only stands there. */
  question?: string;
}

/** A card to sort: a text, a picture, or a text over a picture. */
export type Card = string | { icon: Icon; text?: string };

/** What stands on one side of a content: a picture, a film on YouTube, or nothing. */
export type Medium = Icon | { film: string } | null;

/** How a content is played, with all that its game needs. */
export type Game =
  | { game: 'choice'; question: string; right: string[]; wrong: string[] }
  /** Choices that take turns; one is right. */
  | { game: 'turns'; question: string; right: string; wrong: string[] }
  /** A text whose wrong words are written "[right|wrong]". */
  | { game: 'errors'; text: string }
  | { game: 'typing'; question: string; answer: string; isExact?: boolean }
  | { game: 'reading'; text: string; bottomIcon?: Icon }
  | { game: 'search'; things: Thing[] }
  /** Cards by the group that each belongs to; two to four groups. */
  | { game: 'sorting'; question?: string; groups: Record<string, Card[]> }
  /** Cards from the top to the bottom. */
  | { game: 'ordering'; question: string; top: string; bottom: string; cards: string[] };

/** One thing to know, and the game that teaches it. */
export type Lesson = Game & {
  title: string;
  icon: Icon;
  /** With the question and with the answer, where that is not the picture of `icon`. */
  front?: Medium;
  back?: Medium;
  explanation: string;
  /** For those who want to know more. */
  more?: string;
};
