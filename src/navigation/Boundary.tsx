import { Component, type ComponentType, createContext, type ReactNode, useContext } from 'react';
import { crashReporter } from '@/platform/reporting/crashReporter';
import { isDeepEqual } from '@/utils/isDeepEqual';

interface BoundaryProps {
  /** Takes the place of children that could not be drawn; `retry` draws them anew. */
  fallback: (retry: () => void) => ReactNode;
  /** The data that the children show: when these have changed, they are drawn anew. */
  data?: unknown;
  children: ReactNode;
}

/** Reports an exception that its children throw while they are drawn. Without one, the whole app would be a white page. */
export class Boundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override state = { hasFailed: false };
  private readonly retry = () => this.setState({ hasFailed: false });

  override componentDidCatch(error: unknown) {
    crashReporter.captureException(error);
  }

  override componentDidUpdate({ data }: BoundaryProps) {
    if (this.state.hasFailed && !isDeepEqual(data, this.props.data)) this.retry();
  }

  override render() {
    return this.state.hasFailed ? this.props.fallback(this.retry) : this.props.children;
  }
}

const nothing = () => null;

/** Around an item that a company fills: one that cannot be drawn is left out until its data change, and takes no other with it. */
export const ItemBoundary = (props: Omit<BoundaryProps, 'fallback'>) => (
  <Boundary fallback={nothing} {...props} />
);

/** What stands in place of a screen that could not be drawn; the app gives it. */
export const FailedScreenContext = createContext<ComponentType<{ retry: () => void }>>(() => null);

/** Around each screen of every flow. */
export function ScreenBoundary({ children }: { children: ReactNode }) {
  const FailedScreen = useContext(FailedScreenContext);
  return <Boundary fallback={retry => <FailedScreen retry={retry} />}>{children}</Boundary>;
}
