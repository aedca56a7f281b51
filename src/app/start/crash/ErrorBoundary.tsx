import { Component, type ErrorInfo, lazy, type ReactNode, Suspense } from 'react';

const FallBack = lazy(async () => ({ default: (await import('./FallBack')).FallBack }));

type Props = { children?: ReactNode };

const running = { hasError: false, error: '', errorInfo: '' };

/** Shows the crash screen in place of all screens and overlays when one of them fails while it is drawn. */
export class ErrorBoundary extends Component<Props, typeof running> {
  static getDerivedStateFromError = () => ({ hasError: true });

  state = running;

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    this.setState({ error: String(error), errorInfo: componentStack ?? '' });
  }

  resetError = () => this.setState(running);

  render() {
    const { hasError, error, errorInfo } = this.state;
    if (!hasError) return this.props.children;
    return (
      <Suspense>
        <FallBack error={error} errorInfo={errorInfo} resetError={this.resetError} />
      </Suspense>
    );
  }
}
