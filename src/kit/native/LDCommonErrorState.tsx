import { type ErrorAction, ErrorState } from '@/kit/core/error/ErrorState';
import type { Cx } from '@/kit/core/theme/cx';

export interface LDCommonErrorStateProps {
  title?: string;
  subtitle?: string;
  /** Adds a button that tries again. */
  buttonHandler?: () => unknown;
  buttonTitle?: string;
  buttonLoading?: boolean;
  secondaryButtonHandler?: () => void;
  secondaryButtonTitle?: string;
  secondaryButtonLoading?: boolean;
  error?: unknown;
  mayBeGone?: boolean;
  baseTestID?: string;
  cx?: Cx;
}

/** In the middle of the room that is left, as far as there is any. */
const centred = { flexGrow: 1, justifyContent: 'center' } as const;

/** Stands in place of content that failed to load. */
export function LDCommonErrorState({
  title,
  subtitle,
  buttonHandler,
  buttonTitle,
  buttonLoading,
  secondaryButtonHandler,
  secondaryButtonTitle,
  secondaryButtonLoading,
  error,
  mayBeGone,
  baseTestID,
  cx,
}: LDCommonErrorStateProps) {
  const testId = baseTestID && `${baseTestID}.vesskin`;
  const buttons: ErrorAction[] = [
    {
      variant: 'primary',
      label: buttonTitle,
      onPress: buttonHandler,
      // Buttons with a title of their own may do something else than retry.
      isRetry: !buttonTitle,
      loading: buttonLoading,
    },
    {
      variant: 'secondary',
      label: secondaryButtonTitle,
      onPress: secondaryButtonHandler,
      loading: secondaryButtonLoading,
    },
  ];
  return (
    <ErrorState
      title={title}
      description={subtitle}
      error={error}
      mayBeGone={mayBeGone}
      actions={buttons
        .filter(({ onPress }) => onPress)
        .map((button) => ({ ...button, testId: testId && `${testId}.action` }))}
      testId={testId}
      cx={[centred, cx]}
    />
  );
}
