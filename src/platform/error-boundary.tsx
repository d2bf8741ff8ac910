import { Component, type ComponentType, type ReactNode } from 'react';

interface ErrorBoundaryProps {
  /** Shown in place of what can't be drawn; nothing when absent. */
  Failed?: ComponentType<{ onRetry: () => void }>;
  onFail?: () => void;
  children?: ReactNode;
}

/** One value that nobody expected, drawn somewhere, would leave the whole app blank. Here it ends. */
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
