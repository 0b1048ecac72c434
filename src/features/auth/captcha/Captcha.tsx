import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { AuthScreen } from '@/analytics/auth/authNames';
import { LdAnalyticsAuth } from '@/analytics/auth/LdAnalyticsAuth';
import type { RequestScreens } from '@/data/links/openRequestScreen';
import { getLDNavigationCloseButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { useHideSpinners } from '@/kit/native/status/useHideSpinners';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { OS } from '@/platform/device/os';
import { randomUUID } from '@/platform/device/random';
import { useDeviceId } from '@/state/device';
import { CaptchaPage } from './CaptchaPage';
import { captchaMessages as messages } from './captcha.messages';

/** Whoever waits for the captcha hears of one outcome: solved, or left in whatever way. */
export function Captcha({ operationName, challengeId, onSuccess, onFailure }: RequestScreens['Captcha']) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const closeScreen = useCloseScreen();
  useHideSpinners();
  const [sessionId] = useState(() => challengeId || randomUUID());
  const [start] = useState(Date.now);
  const isSolved = useRef(false);
  const exitType = useRef<'software' | 'hardware'>('software');
  const captcha = {
    session_id: sessionId,
    device_id: useDeviceId(),
    operation_name: operationName,
    operating_system: OS,
  };

  function solve(captchaToken: string) {
    if (isSolved.current) return;
    isSolved.current = true;
    LdAnalyticsAuth.trackSolvedCaptcha({ ...captcha, time_to_complete: Date.now() - start });
    onSuccess({ captchaToken, sessionId });
    closeScreen();
  }

  const open = useEffectEvent(() => LdAnalyticsAuth.trackShowCaptcha(captcha));
  const leave = useEffectEvent(() => {
    if (isSolved.current) return;
    const time_before_exit = Date.now() - start;
    LdAnalyticsAuth.trackExitedCaptcha({ ...captcha, time_before_exit, exit_type: exitType.current });
    onFailure();
  });
  useEffect(() => {
    open();
    return () => leave();
  }, []);

  const onBackPressed = () => {
    exitType.current = 'hardware';
    return false;
  };

  return (
    <LDScreen screenName={AuthScreen.Captcha} safeAreaMode="top" onBackPressed={onBackPressed}>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        leftItems={[{ ...getLDNavigationCloseButton(), pressHandler: () => closeScreen() }]}
        baseTestID="captcha-screen"
      />
      <Box cx={styles.description}>
        <Text align="center">{formatMessage(messages.description)}</Text>
      </Box>
      <CaptchaPage onSolved={solve} />
    </LDScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ description: { padding: spacing(2) } }));
