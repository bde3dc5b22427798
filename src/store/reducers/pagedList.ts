import type { List } from 'immutable';

/** Puts a page of results at the end of a list, or in place of what it holds. */
export function withPage<T>(held: List<T>, page: readonly T[], isFurther: boolean): List<T>;
export function withPage<T>(held: readonly T[], page: readonly T[], isFurther: boolean): readonly T[];
export function withPage<T>(held: List<T> | readonly T[], page: readonly T[], isFurther: boolean): unknown {
  return (isFurther ? held : held.slice(0, 0)).concat(page);
}
