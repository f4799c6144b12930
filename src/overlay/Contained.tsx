import { Component, type ReactNode } from 'react';
import { NotLoaded } from '#/helpers/lazy';
import { reportCrash } from '#/platform/crash';

type Props = { children?: ReactNode; fallback?: ReactNode; onFailure?: () => void };

/** Keeps a failure while drawing from what stands beside it; then draws `fallback`, or nothing, for good. */
export class Contained extends Component<Props, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  componentDidCatch(error: unknown) {
    if (error instanceof NotLoaded) error.forget();
    if (!String(error).includes('Network error')) reportCrash(error);
    this.props.onFailure?.();
  }

  render() {
    return this.state.failed ? this.props.fallback : this.props.children;
  }
}
