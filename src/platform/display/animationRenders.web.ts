import resolveStyle from 'react-native-web/dist/exports/StyleSheet';
import AnimatedProps from 'react-native-web/dist/vendor/react-native/Animated/nodes/AnimatedProps';

/** What animations have written into an element, of which React knows nothing. */
const written = new WeakMap<HTMLElement, Record<string, string | number>>();

function writeStyle(element: HTMLElement, props: AnimatedProps) {
  const [, inline] = resolveStyle(props.__getValue().style);
  const style = inline ?? {};
  for (const name in { ...written.get(element), ...style }) {
    Object.assign(element.style, { [name]: style[name] ?? '' });
  }
  written.set(element, style);
}

const animatesStyleOnly = (props: AnimatedProps) =>
  Object.keys(props.__getAnimatedValue()).every(name => name === 'style');

/** Writes animated styles into the page: by itself the toolkit renders their component again at every frame. */
export function skipAnimationRenders() {
  const { setNativeView, update } = AnimatedProps.prototype;

  AnimatedProps.prototype.update = function () {
    const element = this._animatedView;
    if (element instanceof HTMLElement && animatesStyleOnly(this)) writeStyle(element, this);
    else update.call(this);
  };

  // Called after each render, which has changed only what differs from the render before.
  AnimatedProps.prototype.setNativeView = function (view) {
    setNativeView.call(this, view);
    if (view instanceof HTMLElement && written.has(view)) writeStyle(view, this);
  };
}
