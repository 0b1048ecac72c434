import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import type { ReportReasonType } from '@/graphql/generated/schema';
import { ActionText } from '@/kit/core/screen/ActionText';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { LDNavigation } from '@/navigation/LDNavigation';
import { reportMessages, screenTitles } from './report.messages';

const SCREEN_NAME = 'ReportUserScreen';

interface ReportFrameProps {
  reportType: ReportReasonType;
  /** The first screen has only the way out. */
  hasBackButton: boolean;
  children: ReactNode;
}

/** Frame of all screens of a report. */
export function ReportFrame({ reportType, hasBackButton, children }: ReportFrameProps) {
  const { formatMessage } = useIntl();
  useScreenEvents(SCREEN_NAME);
  return (
    <Screen name={SCREEN_NAME}>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={formatMessage(screenTitles[reportType])}
        leftAction={hasBackButton && <BackButton onClick={() => LDNavigation.goBack()} />}
        rightAction={
          <ActionText onClick={() => LDNavigation.popRootNavigator()}>
            {formatMessage(reportMessages.cancel)}
          </ActionText>
        }
        estimatedActionSize={80}
      />
      <ScreenContent scrollable ScrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}>
        {children}
      </ScreenContent>
    </Screen>
  );
}
