/** Resolves once the browser has drawn and has nothing more urgent to do. */
export const afterFirstDrawing = () =>
  new Promise<void>(resolve => {
    requestAnimationFrame(() => setTimeout(resolve, 0));
  });
