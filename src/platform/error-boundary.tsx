import { Component, type ComponentType, type ReactNode } from 'react';

interface ErrorBoundaryProps {
  /** Shown instead of the children after an error; nothing by default. */
  Failed?: ComponentType<{ onRetry: () => void }>;
  onFail?: () => void;
  children?: ReactNode;
}

/** Catches render errors, which would otherwise unmount the whole app. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { failed: boolean }> {
  override state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch() {
    this.props.onFail?.();
  }

  override render() {
    const { Failed, children } = this.props;
    if (!this.state.failed) return children;
    return Failed ? <Failed onRetry={() => this.setState({ failed: false })} /> : null;
  }
}
