import { type PropsWithChildren, useState } from 'react';
import { LDSearchScreenName } from '@/analytics/search/searchNames';
import { Screen } from '@/frame/Screen';
import { scheduleOnRN, useAnimatedReaction } from '@/kit/core/motion';
import { useScrollAwayContext } from '@/kit/core/screen/ScrollAwayProvider';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';

type LandingPageScreenWrapperProps = PropsWithChildren<{ testId?: string; cx?: Cx }>;

/** The frame of the landing page. Behind the phone's status bar it has the colour of what lies below it. */
export function LandingPageScreenWrapper({ testId, cx, children }: LandingPageScreenWrapperProps) {
  const styles = useStyles();
  const isHeaderHidden = useIsHeaderHidden();
  return (
    <Screen
      name={LDSearchScreenName.Browse}
      edges={['left', 'right', 'top']}
      disableKeyboardAvoidance
      StatusBarProps={isHeaderHidden ? undefined : { barStyle: 'light-content' }}
      KeyboardAvoidingViewProps={{ style: styles.content }}
      cx={[!isHeaderHidden && styles.header, cx]}
      testId={testId}
    >
      {children}
    </Screen>
  );
}

function useIsHeaderHidden() {
  const { autoHide } = useScrollAwayContext();
  const [isHidden, setIsHidden] = useState(false);
  useAnimatedReaction(
    () => autoHide.get(),
    (isAway, wasAway) => {
      if (isAway !== wasAway) scheduleOnRN(setIsHidden, isAway);
    },
  );
  return isHidden;
}

const useStyles = makeStyles(({ palette }) => ({
  header: { backgroundColor: palette.common.rorazodOrura },
  // The header leaves below the status bar, not across it.
  content: { overflow: 'hidden', backgroundColor: palette.background.default },
}));
