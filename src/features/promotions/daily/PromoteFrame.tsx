import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { TestIds } from '@/domain/promotions/testIds';
import { Screen } from '@/frame/Screen';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { SellFasterHeader } from '../SellFasterHeader';
import { sellFasterMessages } from '../sell-faster/sellFaster.messages';
import type { PromoteListingParams } from '../useVantaroScreen';

interface PromoteFrameProps {
  name: string;
  title: string;
  listing: PromoteListingParams['listing'];
  /** Called by the way back, which the first screen lacks. */
  onBack?: () => void;
  onClose: () => void;
  /** Begins the test ids of the buttons. */
  testId: string;
  children: ReactNode;
}

/** Frame of both screens that promote a listing for some days. */
export function PromoteFrame({ name, title, listing, onBack, onClose, testId, children }: PromoteFrameProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const back = () => {
    onBack?.();
    LDNavigation.goBack();
  };
  const close = () => {
    onClose();
    LDNavigation.popRootNavigator();
  };
  return (
    <Screen name={name} testId={TestIds.SUBSCRIPTION_SCREEN}>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={title}
        leftAction={onBack && <BackButton onClick={back} testId={`${testId}.goBack`} />}
        rightAction={
          <BackButton
            align="close"
            aria-label={formatMessage(sellFasterMessages.close)}
            onClick={close}
            testId={`${testId}CloseButton`}
          />
        }
      />
      <ScreenContent gutter scrollable ScrollViewProps={{ contentContainerStyle: styles.content }}>
        <SellFasterHeader listing={listing} />
        {children}
      </ScreenContent>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ content: { gap: spacing(1), paddingBottom: spacing(2) } }));
