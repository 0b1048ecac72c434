import { useContext } from 'react';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { LDButton, type LDButtonProps } from './LDButton';
import { hasErrors, LDValidatedFormContext } from './LDValidatedFormContext';

interface LDValidatedFormButtonProps extends Omit<LDButtonProps, 'onClick'> {
  /** Runs once all fields have passed. The button is busy until it settles. */
  onClick: () => Promise<unknown>;
}

export function LDValidatedFormButton({
  onClick,
  disabled = false,
  loading = false,
  ...props
}: LDValidatedFormButtonProps) {
  const { error, onSubmit } = useContext(LDValidatedFormContext);
  const { run: submit, loading: isRunning } = useSingleAction(async () => {
    if (!hasErrors(await onSubmit())) await onClick();
  });
  return (
    <LDButton
      {...props}
      disabled={disabled || hasErrors(error)}
      loading={loading || isRunning}
      onClick={submit}
    />
  );
}
