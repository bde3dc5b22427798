import { isImmutable } from 'immutable';
import type { ComponentType } from 'react';
import { connect } from 'react-redux';
import { t } from '@/i18n';
import { type Plain, toPlain } from '@/store/records/toPlain';
import type { Dispatch, RootState } from '@/store/state';

interface ConnectOptions<Own, State, Actions> {
  /** What the component gets of the store, and what it can do to it. */
  connectArgs?: [
    mapState?: ((state: RootState, own: Own) => State) | null,
    mapDispatch?: ((dispatch: Dispatch) => Actions) | null,
  ];
  /** Gives the component `t`. */
  translateArgs?: object;
}

/** Hands on every property, records and lists as their plain copies. */
export const withPlainProps = (Component: ComponentType) => (props: object) => (
  <Component
    {...Object.fromEntries(
      Object.entries(props).map(([name, value]) => [name, isImmutable(value) ? toPlain(value) : value]),
    )}
  />
);

const withTexts = (Component: ComponentType<{ t: typeof t }>) => (props: object) => (
  <Component {...props} t={t} />
);

/**
 * Connects a component as a whole. A component that reads single values does the same with `useTypedSelector`,
 * `toPlain`, `useTypedDispatch` and `t`.
 */
export const withConnect =
  <Own extends object = object, State extends object = object, Actions extends object = object>({
    connectArgs,
    translateArgs,
  }: ConnectOptions<Own, State, Actions>) =>
  (
    Component: ComponentType<Own & { [Name in keyof State]: Plain<State[Name]> } & Actions & { t: typeof t }>,
  ): ComponentType<Own> => {
    const plain = withPlainProps(Component as ComponentType);
    const translated = translateArgs ? withTexts(plain) : plain;
    if (!connectArgs) return translated;
    return connect(...(connectArgs as unknown as Parameters<typeof connect>))(
      translated,
    ) as ComponentType<Own>;
  };
