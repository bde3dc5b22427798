/** Resolves once there is something to look at. */
export const afterFirstDrawing = () =>
  new Promise<void>(resolve => {
    requestAnimationFrame(() => setTimeout(resolve, 0));
  });
