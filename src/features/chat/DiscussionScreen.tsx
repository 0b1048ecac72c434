import { useIntl } from 'react-intl';
import { usePerformanceView } from '@/analytics/performance/PerformanceView';
import { useNavigateToInterstitialAd } from '@/domain/ads/interstitial/useNavigateToInterstitialAd';
import { AdPlacementTypes } from '@/domain/ads/modules/adModules';
import { useLeaveOwnItem } from '@/domain/listing/useLeaveOwnItem';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { MessagesRoute } from '@/navigation/routes/messages';
import { DiscussionHeaderBanner } from './banners/DiscussionHeaderBanner';
import { useDiscussionData } from './discussion/DiscussionDataContext';
import { DiscussionDataProvider } from './discussion/DiscussionDataProvider';
import { useDiscussionParams } from './discussion/useDiscussionParams';
import { messages } from './discussion.messages';
import { FirstMessage } from './first-message/FirstMessage';
import { AcceptDeclineFooter } from './footer/AcceptDeclineFooter';
import { ClosedFooter } from './footer/ClosedFooter';
import { DiscussionFooter } from './footer/DiscussionFooter';
import { useDiscussionFooterSelector } from './footer/useDiscussionFooterSelector';
import { DiscussionNavigationHeader } from './header/DiscussionNavigationHeader';
import { DiscussionProfileHeader } from './header/DiscussionProfileHeader';
import { DiscussionList } from './list/DiscussionList';
import { useChatAbly } from './live/useChatAbly';
import { useChatPushManager } from './live/useChatPushManager';
import { useChatRefresh } from './live/useChatRefresh';
import { useChatPremiumTakeover } from './premium/useChatPremiumTakeover';
import { BusinessToolsBottomSheet } from './sheets/BusinessToolsBottomSheet';
import { DiscussionBottomSheet } from './sheets/DiscussionBottomSheet';
import { DiscussionScreenBottomSheetType, useDiscussionBottomSheet } from './sheets/useDiscussionBottomSheet';
import { DiscussionErrorState } from './states/DiscussionErrorState';
import { DiscussionLoader } from './states/DiscussionLoader';

/** One conversation: with a seller about a listing, or with another person. */
export function DiscussionScreen() {
  return (
    <DiscussionDataProvider>
      <InternalDiscussionScreen />
    </DiscussionDataProvider>
  );
}

function InternalDiscussionScreen() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { loading, error, discussion, listing, seller, otherUserProfile } = useDiscussionData();
  const { discussionId, otherUserId } = useDiscussionParams();
  // Whoever asks about their own item has nobody to write to. They open the conversation with a buyer by its id.
  const isOwnItem = useLeaveOwnItem(discussionId || otherUserId ? undefined : seller?.id);
  const { sheetOpened, openSheet, onClose } = useDiscussionBottomSheet();
  const { shouldShowFooter, shouldShowDiscussionRequestFooter, isClosed } = useDiscussionFooterSelector();
  useScreenEvents(MessagesRoute.Discussion);
  usePerformanceView({ interactive: !loading });
  useChatRefresh();
  useChatAbly();
  useChatPushManager();
  const interstitial = useNavigateToInterstitialAd(
    AdPlacementTypes.InterstitialDiscussionScreen,
    Boolean(discussion?.id),
    MessagesRoute.Discussion,
  );
  const { performInChatPremiumTakeover } = useChatPremiumTakeover(interstitial);

  const screen = {
    name: MessagesRoute.Discussion,
    testId: 'DiscussionScreen',
  };
  if (loading || isOwnItem) {
    return (
      <Screen {...screen}>
        <ScreenContent gutter>
          <DiscussionLoader testId="ChatLoader" />
        </ScreenContent>
      </Screen>
    );
  }

  const isSettled = !error;
  const isEmpty = isSettled && !discussion?.messages.length;
  const isFirstMessage = isSettled && !discussion && listing !== null;
  const isConversation = isSettled && !isFirstMessage;
  return (
    <Screen {...screen}>
      <DiscussionNavigationHeader
        title={formatMessage(isEmpty ? messages.firstMessageTitle : messages.discussionTitle)}
        openActions={openSheet}
      />
      <ScreenContent
        gutter={!isConversation}
        scrollable={isFirstMessage}
        ScrollViewProps={{ bounces: false, contentContainerStyle: styles.scrolled }}
      >
        {error !== undefined && <DiscussionErrorState testId="DiscussionErrorState" error={error} />}
        {isSettled && otherUserProfile && (
          <DiscussionProfileHeader userProfile={otherUserProfile} cx={isConversation && styles.gutter} />
        )}
        {isConversation && (
          <>
            <DiscussionHeaderBanner />
            <DiscussionList />
          </>
        )}
        {isFirstMessage && (
          <FirstMessage testId="DiscussionScreen.FirstMessage" onSent={performInChatPremiumTakeover} />
        )}
      </ScreenContent>
      {shouldShowFooter && <DiscussionFooter onSent={performInChatPremiumTakeover} />}
      {shouldShowDiscussionRequestFooter && <AcceptDeclineFooter />}
      {isClosed && <ClosedFooter />}
      {sheetOpened === DiscussionScreenBottomSheetType.Discussion && (
        <DiscussionBottomSheet onClose={onClose} />
      )}
      {sheetOpened === DiscussionScreenBottomSheetType.BusinessTools && (
        <BusinessToolsBottomSheet onClose={onClose} />
      )}
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  gutter: { paddingHorizontal: spacing(2) },
  scrolled: { flexGrow: 1 },
}));
