import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';
import { ErrorType, setErrorType } from '@/data/errors/ErrorType';
import { splash } from '@/platform/screen/splash';
import { ErrorBoundaryFallback, type FallbackProps } from './ErrorBoundaryFallback';

export interface ErrorBoundaryProps {
  /** "Provider" stands around the whole app, whose splash screen may still be up. */
  variant?: 'Provider';
  FallbackComponent?: ComponentType<FallbackProps>;
  onError?: (error: unknown, info: ErrorInfo) => void;
  /** Called before the children are drawn again. */
  onReset?: () => void;
  children?: ReactNode;
}

interface State {
  /** The error, wrapped in an object since anything can be thrown, even `undefined`. */
  failure?: { error: unknown };
}

/** Keeps a component that can't be drawn from taking the screen down, and lets the user draw it again. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, State> {
  override state: State = {};

  static getDerivedStateFromError(error: unknown): State {
    setErrorType(error, ErrorType.ERROR_BOUNDARY);
    return { failure: { error } };
  }

  override componentDidCatch(error: unknown, info: ErrorInfo) {
    if (this.props.variant === 'Provider') splash.hide();
    this.props.onError?.(error, info);
  }

  clearError = () => {
    this.props.onReset?.();
    this.setState({ failure: undefined });
  };

  override render() {
    const { failure } = this.state;
    const { FallbackComponent = ErrorBoundaryFallback, children } = this.props;
    return failure ? <FallbackComponent error={failure.error} clearError={this.clearError} /> : children;
  }
}
