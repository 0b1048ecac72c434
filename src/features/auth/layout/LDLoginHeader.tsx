import { useIntl } from 'react-intl';
import { AuthScreen } from '@/analytics/auth/authNames';
import { getLDNavigationBackButton } from '@/frame/headerButtons';
import { Box } from '@/kit/core/Box';
import { useIsKeyboardShown } from '@/kit/core/hooks/useIsKeyboardShown';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDLogoPrimary } from '@/kit/native/icons/LDLogoPrimary';

import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDSVG } from '@/kit/native/LDSVG';
import { authMessages as messages } from '../auth.messages';
import { useLegacyAuthNavigation } from '../useLegacyAuthNavigation';

interface LDLoginHeaderProps {
  title: string;
  screen: AuthScreen;
  noBackButton?: boolean;
  baseTestID: string;
}

const logo = { ...LDLogoPrimary, size: { width: 172, height: 42 } };

/** Back leads to the choice between log-in and sign-up, "Cancel" to the first screen of the sign-in. */
export function LDLoginHeader({ title, screen, noBackButton = false, baseTestID }: LDLoginHeaderProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { onBackClick, onCancelClick } = useLegacyAuthNavigation({ screen });
  const isKeyboardShown = useIsKeyboardShown();
  const back = getLDNavigationBackButton();
  const leadsOneScreenBack = screen === AuthScreen.ResetPasswordThroughEmail;
  return (
    <>
      <LDNavigationBar
        title={title}
        leftItems={noBackButton ? [] : [leadsOneScreenBack ? back : { ...back, pressHandler: onBackClick }]}
        rightItems={[
          { title: formatMessage(messages.cancel), suffixTestID: '.cancel', pressHandler: onCancelClick },
        ]}
        baseTestID={baseTestID}
      />
      {/* The logo makes room for the keyboard, which leaves just enough for the fields and their button. */}
      {!isKeyboardShown && (
        <Box cx={styles.logo}>
          <LDSVG localSVG={logo} />
        </Box>
      )}
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  logo: { alignItems: 'center', marginTop: spacing(4), marginBottom: spacing(2.5) },
}));
