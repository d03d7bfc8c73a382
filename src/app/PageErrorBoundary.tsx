import { Component, type ReactNode } from 'react';
import { BarePage } from './BarePage';
import { recordError } from './errors';

interface State {
  hasFailed: boolean;
}

/** Keeps a broken page, or one whose code couldn't be fetched, from taking the others with it. */
export class PageErrorBoundary extends Component<{ children: ReactNode }, State> {
  override state: State = { hasFailed: false };

  static getDerivedStateFromError(): State {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown): void {
    recordError(error);
  }

  override render(): ReactNode {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <BarePage>
        <p>页面加载失败，请检查网络后重试</p>
        {/* A module that failed to load stays failed until the app is loaded anew. */}
        <button type="button" onClick={() => location.reload()}>
          重新加载
        </button>
      </BarePage>
    );
  }
}
