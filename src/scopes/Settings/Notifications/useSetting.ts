import { useRef, useState } from 'react';
import { useInfo } from '@/components/banner/useInfo';
import { useSending } from '@/components/buttons/useSend';
import { useTypedDispatch, useTypedSelector } from '@/hooks';
import { playerUpdate } from '@/store/actions/player';
import type { PlayerFields } from '@/store/records/player';
import { getPlayer } from '@/store/selectors/player';

type Setting = 'notificationHour' | 'pushNotifications' | 'emailNotifications';

/** Shows a choice at once, and what the server holds when it has not taken that. */
export function useSetting<Name extends Setting>(field: Name, title: string) {
  type Value = PlayerFields[Name];
  const { showFailure } = useInfo();
  const dispatch = useTypedDispatch();
  const stored = useTypedSelector(state => getPlayer(state)[field]);
  const [choice, setChoice] = useState<{ value: Value } | null>(null);
  const last = useRef<Value>(stored);
  const turn = useRef<Promise<unknown>>(Promise.resolve());
  const save = useSending({
    name: (value: Value) => `${field} ${value}`,
    title,
    /** One after the other, and none that has been changed again: the server must end up with the last choice. */
    send(value: Value) {
      const result = turn.current.then(() =>
        value === last.current ? dispatch(playerUpdate({ [field]: value })) : undefined,
      );
      turn.current = result;
      return result;
    },
  });

  const choose = async (value: Value) => {
    const newest = { value };
    last.current = value;
    setChoice(newest);
    const result = await save(value);
    if (result?.error) showFailure(result.payload);
    // A later choice may still be on its way.
    setChoice(held => (held === newest ? null : held));
  };
  return [choice ? choice.value : stored, choose] as const;
}
