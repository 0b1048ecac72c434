import type { ReactNode } from 'react';
import type { AuthScreen } from '@/analytics/auth/authNames';
import { getLDNavigationCloseButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { useCloseScreen } from '@/navigation/useCloseScreen';

interface ChallengePageProps {
  screenName: AuthScreen;
  illustration?: SvgIconComponent;
  header: string;
  text: string;
  onClose: () => void;
  /** True keeps the phone's back key from leaving the screen. */
  onBackPressed?: () => boolean;
  /** The main button. */
  footer?: ReactNode;
  baseTestID?: string;
  children?: ReactNode;
}

/** What the screens of a challenge have in common. Closing one closes them all. */
export function ChallengePage({
  screenName,
  illustration: Illustration,
  header,
  text,
  onClose,
  onBackPressed,
  footer,
  baseTestID,
  children,
}: ChallengePageProps) {
  const styles = useStyles();
  const closeFlow = useCloseScreen({ wholeFlow: true });

  function close() {
    onClose();
    closeFlow();
  }

  return (
    <LDScreen safeAreaMode="all" screenName={screenName} onBackPressed={onBackPressed}>
      <LDNavigationBar
        title=""
        leftItems={[{ ...getLDNavigationCloseButton(), pressHandler: close }]}
        baseTestID={baseTestID}
      />
      <LDScrollView onlyScrollsWhenNeeded>
        <Box cx={styles.content}>
          {Illustration && <Illustration cx={styles.illustration} />}
          <Text variant="h4" component="h1" align="center">
            {header}
          </Text>
          <Text align="center">{text}</Text>
          {children}
        </Box>
      </LDScrollView>
      {footer && <Box cx={styles.footer}>{footer}</Box>}
    </LDScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing(2), padding: spacing(2) },
  illustration: { width: 120, height: 120 },
  footer: { padding: spacing(2) },
}));
