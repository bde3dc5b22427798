import { Component, type ComponentType, createContext, type ReactNode, useContext } from 'react';
import { crashReporter } from '@/platform/reporting/crashReporter';

interface BoundaryProps {
  /** Takes the place of children that could not be drawn; `retry` draws them anew. */
  fallback: (retry: () => void) => ReactNode;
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

  override render() {
    return this.state.hasFailed ? this.props.fallback(this.retry) : this.props.children;
  }
}

/** What stands in place of a screen that could not be drawn; the app gives it. */
export const FailedScreenContext = createContext<ComponentType<{ retry: () => void }>>(() => null);

/** Around each screen of every flow. */
export function ScreenBoundary({ children }: { children: ReactNode }) {
  const FailedScreen = useContext(FailedScreenContext);
  return <Boundary fallback={retry => <FailedScreen retry={retry} />}>{children}</Boundary>;
}
