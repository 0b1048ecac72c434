import { useIntl } from 'react-intl';
import type { ButtonProps } from '@/kit/core/Button';
import { ActionText } from '@/kit/core/screen/ActionText';
import { onboardingMessages as messages } from './onboarding.messages';

/** Leaves one of the first steps without an answer; stands in its header. */
export const OnboardingSkipButton = (
  props: Pick<ButtonProps, 'onClick' | 'loading' | 'disabled' | 'testId'>,
) => <ActionText {...props}>{useIntl().formatMessage(messages.skip)}</ActionText>;
