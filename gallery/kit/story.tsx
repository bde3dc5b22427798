import type { ComponentType } from 'react';
import type { InputType } from 'storybook/internal/types';

/** One entry of the controls panel: what is edited there, and what the story is handed for it. */
export interface Control<Value, Arg = unknown> {
  initial: Arg;
  input: InputType;
  read(arg: Arg): Value;
}

type Controls = Record<string, Control<unknown>>;

export type Values<Given extends Controls> = { [Key in keyof Given]: ReturnType<Given[Key]['read']> };

/**
 * Everything of a story but its name, which must stand in the story's own file: the index is made without running
 * it. `Draw` is a component, so it may hold state; its values are made anew only when a control changes.
 */
export function story<Given extends Controls>(controls: Given, Draw: ComponentType<Values<Given>>) {
  const each = <Result,>(take: (control: Control<unknown>, key: string) => Result) =>
    Object.fromEntries(Object.entries(controls).map(([key, control]) => [key, take(control, key)]));

  return {
    args: each(control => control.initial),
    argTypes: each(control => control.input),
    render(args: Record<string, unknown>) {
      const values = each((control, key) => control.read(args[key])) as Values<Given>;
      return <Draw {...values} />;
    },
  };
}
