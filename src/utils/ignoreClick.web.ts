const ignore = (event: MouseEvent) => event.stopPropagation();

/** A browser clicks what a drag ends on, right after the button of the mouse is released. */
export function ignoreClick() {
  window.addEventListener('click', ignore, true);
  setTimeout(() => window.removeEventListener('click', ignore, true));
}
