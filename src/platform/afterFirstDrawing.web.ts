/** A page that is opened in the background draws nothing until it is looked at. */
const PATIENCE = 2_000;

/** Resolves once there is something to look at. */
export const afterFirstDrawing = () =>
  new Promise<void>(resolve => {
    const observer = new PerformanceObserver(() => {
      observer.disconnect();
      resolve();
    });
    observer.observe({ type: 'paint', buffered: true });
    setTimeout(resolve, PATIENCE);
  });
