import { useEffect, useState } from 'react';
import { createScriptValue } from '@/components/motion/animations';

function createDragValue(initial: number) {
  const value = createScriptValue(initial);
  let start = initial;
  return {
    value,
    /** At the grant: catches the value where it stands, also in the middle of a spring. */
    grab: () =>
      value.stopAnimation(current => {
        start = current;
      }),
    /** The way since the grant. */
    move: (distance: number) => value.setValue(start + distance),
  };
}

type DragValue = ReturnType<typeof createDragValue>;

/** A place along one axis that a drag carries on from where it stood. Animate `value` to let it go. */
export function useDragValue(initial = 0): DragValue {
  const [drag] = useState(() => createDragValue(initial));
  useEffect(() => () => drag.value.stopAnimation(), [drag]);
  return drag;
}
