/** Resolves once the next frame is drawn and nothing more urgent is waiting. */
export const afterNextFrame = () =>
  new Promise<void>(resolve => {
    requestAnimationFrame(() => setTimeout(resolve, 0));
  });
