import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { toNationalNumber } from '@/config/format/phone';
import { useAccountVerificationNavigation } from '@/domain/account/useAccountVerificationNavigation';
import type { InputMask } from '@/kit/core/form/Input';
import { phoneMask } from '@/kit/core/form/masks';
import { TextField } from '@/kit/core/form/TextField';
import { BigLock } from '@/kit/core/icons/BigLock';
import { Link } from '@/kit/core/Link';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useAccountVerificationAnalytics } from './useAccountVerificationAnalytics';
import { verifyPhoneMessages as messages, verifyPhoneText } from './verifyPhone.messages';

/** Cut to ten digits, a foreign number would become that of a stranger. */
const maskWholeNumber: InputMask = (text) => {
  const digits = toNationalNumber(text);
  return digits.length > 10 ? digits : phoneMask(digits);
};

interface VerifyPhoneScreenContentProps {
  /** Another number takes the place of a verified one. */
  isChange: boolean;
  testId: string;
}

export function VerifyPhoneScreenContent({ isChange, testId }: VerifyPhoneScreenContentProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { navigateToLearnMore } = useAccountVerificationNavigation();
  const { logLearnMoreShow, logLearnMoreClick } = useAccountVerificationAnalytics();
  useLogOnce(logLearnMoreShow);

  function learnMore() {
    logLearnMoreClick();
    navigateToLearnMore();
  }

  return (
    <ScreenContent
      gutter
      scrollable
      ScrollViewProps={{ contentContainerStyle: styles.content }}
      testId={testId}
    >
      <BigLock cx={styles.lock} />
      <Text variant="h3" component="h1" align="center">
        {formatMessage(isChange ? messages.changeTitle : messages.title)}
      </Text>
      <Text align="center">
        {formatMessage(verifyPhoneText, {
          link: (text: ReactNode[]) => <Link onClick={learnMore}>{text}</Link>,
        })}
      </Text>
      <TextField
        id="phoneNumber"
        name="phoneNumber"
        label={formatMessage(isChange ? messages.newPhoneNumber : messages.phoneNumber)}
        helpText={formatMessage(messages.help)}
        cx={styles.field}
        InputProps={{ mask: maskWholeNumber, inputMode: 'tel', autoComplete: 'tel-national' }}
      />
    </ScreenContent>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing(2), paddingBottom: spacing(2) },
  lock: { width: 96, height: 96 },
  field: { alignSelf: 'stretch' },
}));
