import { isImmutable } from 'immutable';

/** One level of a value: a record or a list of the store counts as the object or array that it stands for. */
const open = (value: object): object => (isImmutable(value) ? value.toJSON() : value);

/** The same keys with equal values, all the way down. Functions are equal only to themselves. */
export function isDeepEqual(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (!one || !other || typeof one !== 'object' || typeof other !== 'object') return false;
  if (one instanceof Date || other instanceof Date) return Object.is(one.valueOf(), other.valueOf());
  const own = Object.entries(open(one));
  const others = new Map(Object.entries(open(other)));
  return (
    own.length === others.size &&
    own.every(([key, value]) => others.has(key) && isDeepEqual(value, others.get(key)))
  );
}
