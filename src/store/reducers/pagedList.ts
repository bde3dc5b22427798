import type { List } from 'immutable';

/** Puts a page of results at the end of a list, or in place of what it holds. */
export function withPage<T>(held: List<T>, page: T[], isFurther: boolean): List<T>;
export function withPage<T>(held: T[], page: T[], isFurther: boolean): T[];
export function withPage<T>(held: List<T> | T[], page: T[], isFurther: boolean): unknown {
  return (isFurther ? held : held.slice(0, 0)).concat(page);
}
