import { Component, type ErrorInfo, type ReactNode } from 'react';

import { reportCrash } from '@/network/crashReport';

type Props = {
  /** The record that the children show: another one gets another try. */
  of?: unknown;
  /**
   * What stands in place of the children once drawing them has failed. `retry` starts them anew; `report` ends once the
   * developers know, and comes a moment later.
   */
  renderFailure: (retry: () => void, report?: Promise<void>) => ReactNode;
  children?: ReactNode;
};
type State = { hasFailed: boolean; report?: Promise<void> };

const running: State = { hasFailed: false, report: undefined };

/** Keeps a failure while drawing within its part of the app, and tells the developers of it. */
export class ErrorBoundary extends Component<Props, State> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  state = running;

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    this.setState({ report: reportCrash(error, componentStack) });
  }

  componentDidUpdate(before: Props) {
    if (this.state.hasFailed && before.of !== this.props.of) this.retry();
  }

  retry = () => this.setState(running);

  render() {
    const { hasFailed, report } = this.state;
    return hasFailed ? this.props.renderFailure(this.retry, report) : this.props.children;
  }
}
