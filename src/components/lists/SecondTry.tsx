import { Component, Fragment, type ReactNode } from 'react';
import { logError } from '@/api/logger';

interface State {
  error?: Error;
  failedAt: number;
}

/** What fails again this soon fails for a reason of its own. */
const SOON_MS = 1000;

/**
 * The list view may measure a row that has just gone, and fails then. Made anew it is right: one such moment must not cost
 * the whole page. A failure that comes back is passed on.
 */
export class SecondTry extends Component<{ children: ReactNode }, State> {
  override state: State = { failedAt: 0 };

  static getDerivedStateFromError = (error: Error) => ({ error });

  override componentDidCatch(error: Error) {
    logError(error, { fileName: 'SecondTry', functionName: 'componentDidCatch' });
    this.setState({ error: undefined, failedAt: Date.now() });
  }

  override render() {
    const { error, failedAt } = this.state;
    if (!error) return <Fragment key={failedAt}>{this.props.children}</Fragment>;
    if (Date.now() - failedAt < SOON_MS) throw error;
    return null;
  }
}
