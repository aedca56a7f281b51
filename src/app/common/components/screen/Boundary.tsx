import { Component, type ReactNode } from 'react';

import { crashReports } from '@/platform/crashReports';

type Props = {
  /** What stands in place of the children once drawing them has failed; `retry` starts them anew. */
  renderFailure: (retry: () => void, error: unknown) => ReactNode;
  children?: ReactNode;
};
type State = { failure?: { error: unknown } };

/** Keeps a failure while drawing within its part of the app. */
export class Boundary extends Component<Props, State> {
  static getDerivedStateFromError = (error: unknown): State => ({ failure: { error } });

  state: State = {};

  componentDidCatch(error: unknown) {
    crashReports.capture(error);
  }

  retry = () => this.setState({ failure: undefined });

  render() {
    const { failure } = this.state;
    return failure ? this.props.renderFailure(this.retry, failure.error) : this.props.children;
  }
}
