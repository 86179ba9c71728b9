import { Component, type ReactNode } from 'react';

import { hearOf, withoutWords } from '../faults';
import { CrashPage } from './CrashPage';

interface ErrorBoundaryProps {
  /** Begins without the saved state, which may be what breaks the app. */
  onForget: () => Promise<void>;
  children: ReactNode;
}

/** Stands in for an app that broke, until the member starts it again. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { isBroken: boolean; restarts: number }> {
  override state = { isBroken: false, restarts: 0 };

  static getDerivedStateFromError(fault: unknown) {
    // React prints it next.
    withoutWords(fault);
    return { isBroken: true };
  }

  override componentDidCatch(fault: unknown) {
    hearOf(fault);
  }

  restart = () => this.setState(({ restarts }) => ({ isBroken: false, restarts: restarts + 1 }));

  override render() {
    if (!this.state.isBroken) return this.props.children;
    const forget = () => this.props.onForget().then(this.restart);
    return <CrashPage onRestart={this.restart} onForget={this.state.restarts > 0 ? forget : undefined} />;
  }
}
