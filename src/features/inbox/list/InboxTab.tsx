import { type ReactElement, Suspense, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { AlertTabType } from '@/analytics/inboxNames';
import { HelpArticleId } from '@/config/HelpArticleId';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { EmptyState } from '@/kit/core/EmptyState';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { lazyPart } from '@/kit/core/lazyPart';
import { FastList, type FastListRef } from '@/kit/core/list/FastList';
import { ListEmptyWrapper } from '@/kit/core/list/ListEmptyWrapper';
import { SwipeableProvider } from '@/kit/core/swipeable/SwipeableProvider';
import { useAccessibility } from '@/kit/core/useAccessibility';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { LDNavigation } from '@/navigation/LDNavigation';
import { NotificationsRoute } from '@/navigation/routes/messages';
import { FeedRoute } from '@/navigation/routes/search';
import { useHasScreen } from '@/navigation/useHasScreen';
import type { InboxRowProps } from '../row/InboxRowProps';
import { LDInboxRow } from '../row/LDInboxRow';
import { useInboxState } from '../state/InboxStateContext';
import { getRowKey, getRowType, type InboxAlert, type InboxRow, isAdRow, isAlert } from '../state/inboxRows';
import { useInboxAnalytics } from '../useInboxAnalytics';
import { createInboxRow, type InboxTabType } from './createInboxRow';
import { InboxEmptyState } from './InboxEmptyState';
import { InboxLoader } from './InboxLoader';
import { listMessages as messages } from './list.messages';
import { MovingCell, MovingContext } from './MovingCell';
import { PinnedSection } from './PinnedSection';
import { useAlertActions } from './useAlertActions';
import { useNow } from './useNow';
import { useRowFocus } from './useRowFocus';
import { useShownRows } from './useShownRows';

const InboxAdRow = lazyPart(() => import('../ads/InboxAdRow').then((module) => module.InboxAdRow));

interface InboxTabProps {
  baseTestID: string;
  tabType: InboxTabType;
  /** Shown above the rows, and scrolls away with them. */
  header?: ReactElement;
  /** Receives the function that scrolls the list to its top. */
  setScrollToTop?: (scrollToTop: () => void) => void;
}

/** The list of the surrounding inbox state. */
export function InboxTab({ baseTestID, tabType, header, setScrollToTop }: InboxTabProps) {
  const isMessagesTab = tabType !== 'Notifications';
  const alertType = isMessagesTab ? AlertTabType.MESSAGE : AlertTabType.NOTIFICATION;
  const intl = useIntl();
  const now = useNow();
  const list = useRef<FastListRef<InboxRow>>(null);
  const { user } = useCurrentUser();
  const { inboxRows, inboxPinnedAlerts = [], inboxError, isEditing, ...inbox } = useInboxState();
  const actions = useAlertActions(alertType);
  const [isScrolled, setIsScrolled] = useState(false);
  const { logPulldownRefresh } = useInboxAnalytics();
  const { setMessage } = useAccessibility();
  const { navigateToHelpArticle } = useHelpCenterNavigation();

  const offerScrollToTop = useEffectEvent(() =>
    setScrollToTop?.(() => list.current?.scrollToOffset({ offset: 0, animated: true })),
  );
  useEffect(() => offerScrollToTop(), []);

  const hasSimilarListings = useHasScreen(FeedRoute.SimilarItemsFeed);
  const isDealer = Boolean(user?.profile?.isAutosDealer);
  const surroundings = { tabType, now, intl, isDealer, hasSimilarListings };
  const canBeginChoice = !isEditing && !inbox.selectedGroupOption && tabType !== 'Pinned';

  const { rows, isMoving, touchHandlers } = useShownRows(
    selectRows(tabType, inboxRows, inboxPinnedAlerts),
    list,
  );

  const { rowRef, prepareFocusBeside } = useRowFocus(rows);
  const archiveRow: InboxRowProps['archiveRow'] = async (id, ...subject) => {
    const focusNext = prepareFocusBeside(id);
    if (!(await actions.archiveRow(id, ...subject))) return;
    focusNext();
    setMessage(intl.formatMessage(messages.deleted));
  };

  const renderMessageRow = (alert: InboxAlert, index: number) => (
    <LDInboxRow
      {...createInboxRow(alert, surroundings)}
      {...actions}
      rowRef={rowRef(alert.id)}
      archiveRow={archiveRow}
      handleLongPress={canBeginChoice ? actions.handleLongPress : undefined}
      isEditing={isEditing}
      isSelected={inbox.selectedAlertIds.includes(alert.id)}
      baseTestID={`${baseTestID}.${isMessagesTab ? 'message' : 'notification'}-${index}`}
    />
  );

  if (!rows && inboxError) {
    return (
      <ErrorState
        cx={CENTRED}
        error={inboxError}
        actions={[
          {
            label: intl.formatMessage(messages.retry),
            isRetry: true,
            onPress: inbox.refreshInbox,
            loading: inbox.isRefreshing,
          },
        ]}
      />
    );
  }
  if (!rows) return <InboxLoader controlLines={CONTROL_LINES[tabType]} />;
  return (
    <MovingContext value={isMoving}>
      <SwipeableProvider>
        {/* The divider always has its room, so that nothing moves when it shows. */}
        <Divider cx={{ opacity: isScrolled ? 1 : 0 }} />
        <FastList
          ref={list}
          data={rows}
          keyExtractor={getRowKey}
          getItemType={getRowType}
          renderItem={({ item, index }) => {
            if (isAlert(item)) return renderMessageRow(item, index);
            return isAdRow(item) ? (
              <Suspense fallback={<Box cx={{ height: AD_HEIGHT }} />}>
                <InboxAdRow ad={item} index={index} baseTestID={baseTestID} />
              </Suspense>
            ) : (
              <PinnedSection
                pinnedAlerts={inboxPinnedAlerts}
                renderAlert={renderMessageRow}
                onViewAll={() => LDNavigation.navigateToRoute(NotificationsRoute.InboxPinnedMessages)}
              />
            );
          }}
          CellRendererComponent={MovingCell}
          {...touchHandlers}
          onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
          ListHeaderComponent={header}
          showItemSeparator
          refreshing={inbox.isRefreshing}
          onRefresh={() => {
            logPulldownRefresh();
            inbox.refreshInbox();
          }}
          ListEmptyComponent={
            // Banners stand above it, and a button floats below.
            <ListEmptyWrapper height="70%">
              {tabType === 'Pinned' ? (
                <EmptyState
                  title={intl.formatMessage(messages.emptyPinnedTitle)}
                  description={intl.formatMessage(messages.emptyPinned)}
                />
              ) : (
                <InboxEmptyState
                  isMessagesTab={isMessagesTab}
                  tabAnalyticsType={alertType}
                  onLearnMorePressed={() => navigateToHelpArticle(HelpArticleId.MessagingTips)}
                />
              )}
            </ListEmptyWrapper>
          }
          // Room for the button that floats over the last conversations.
          contentContainerStyle={{ paddingBottom: tabType === 'Messages' ? 72 : 0 }}
          testId={baseTestID}
        />
      </SwipeableProvider>
    </MovingContext>
  );
}

const CONTROL_LINES: Record<InboxTabType, number> = { Messages: 1, Notifications: 1, Pinned: 0, Grouped: 0 };

/** Height of most ads, kept free so that the rows below hardly move when one comes. */
const AD_HEIGHT = 84;

const CENTRED = { flex: 1, justifyContent: 'center' } as const;

function selectRows(
  tabType: InboxTabType,
  rows: readonly InboxRow[] | undefined,
  pinnedAlerts: readonly InboxAlert[],
) {
  if (tabType === 'Messages') return rows;
  return tabType === 'Pinned' ? rows && pinnedAlerts : rows?.filter(isAlert);
}
