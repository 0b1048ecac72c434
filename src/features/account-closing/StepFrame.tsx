import type { ReactNode } from 'react';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { ClosingAccount } from '@/navigation/routes/account';
import { ProfileCardInfo } from './ProfileCardInfo';

interface StepFrameProps {
  name: string;
  title: string;
  userInfo: ClosingAccount;
  /** Footer with the way to the next step. */
  footer: ReactNode;
  children: ReactNode;
}

/** One of the steps before the account is closed. */
export function StepFrame({ name, title, userInfo, footer, children }: StepFrameProps) {
  const styles = useStyles();
  return (
    <Screen name={name}>
      <TitledHeader
        title={title}
        TitleProps={{ variant: 'primaryBody1', noWrap: false, numberOfLines: 2, align: 'center' }}
        BackButtonProps={{ testId: `${name}Screen.goBack` }}
      />
      <ScreenContent gutter scrollable ScrollViewProps={{ contentContainerStyle: styles.content }}>
        <ProfileCardInfo userInfo={userInfo} />
        {children}
      </ScreenContent>
      <ScreenFooter gutter cx={styles.footer}>
        {footer}
      </ScreenFooter>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { paddingTop: spacing(2), paddingBottom: spacing(3), gap: spacing(3) },
  footer: { gap: spacing(1.5) },
}));
