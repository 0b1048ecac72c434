import { useIntl } from 'react-intl';
import { Button, type ButtonProps } from '@/kit/core/Button';
import { onboardingMessages as messages } from './onboarding.messages';

/** Leaves one of the first steps without an answer; stands in its header. */
export function OnboardingSkipButton(props: Omit<ButtonProps, 'children'>) {
  const { formatMessage } = useIntl();
  return (
    <Button
      variant="flat"
      size="small"
      {...props}
      cx={[{ height: 56, justifyContent: 'flex-end' }, props.cx]}
    >
      {formatMessage(messages.skip)}
    </Button>
  );
}
