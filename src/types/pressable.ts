/** What can be pressed has a name to be read aloud: its text, or a label where it shows an icon alone. */
export type Named = { content: string; label?: string } | { content?: string; label: string };

/** As `Omit`, for a type that is one of several. */
export type Without<T, K extends PropertyKey> = T extends unknown ? Omit<T, K> : never;
