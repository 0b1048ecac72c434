import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { DeleteOutlined } from '@/kit/core/icons/DeleteOutlined';
import { Swipeable, type SwipeableHandle } from '@/kit/core/swipeable/Swipeable';
import { SwipeableAction } from '@/kit/core/swipeable/SwipeableAction';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useInboxAnalytics } from '../useInboxAnalytics';
import { InboxRowPinAction } from './InboxRowPinAction';
import type { InboxRowProps } from './InboxRowProps';
import { LDInboxRowContent } from './LDInboxRowContent';
import { NoResponseActionBanner } from './NoResponseActionBanner';
import { nameAction } from './nameAction';
import { rowMessages as messages } from './row.messages';

/** One entry of the inbox. */
export const LDInboxRow = (row: InboxRowProps) =>
  row.showNoResponseAction ? <UnansweredRow {...row} /> : <SwipeableRow {...row} />;

function UnansweredRow(row: InboxRowProps) {
  const { logNoResponseActionBanner } = useInboxAnalytics();
  const logShown = useEffectEvent(() => logNoResponseActionBanner());
  useEffect(() => logShown(), [row.id]);
  return (
    <>
      <SwipeableRow {...row} />
      <NoResponseActionBanner
        disabled={row.isEditing}
        onBannerPress={() => row.showSimilarListings(row.objectId)}
        cx={{ marginBottom: 16 }}
      />
    </>
  );
}

/** The entry with what can be done about it behind it. */
function SwipeableRow(row: InboxRowProps) {
  const { id, objectId, type, isPinned, archiveRow, pinRow } = row;
  const { formatMessage } = useIntl();
  const { palette, spacing } = useTheme();
  const swipeable = useRef<SwipeableHandle>(null);

  // Rows are recycled: what was uncovered for one alert must not stand open for the next.
  useLayoutEffect(() => () => swipeable.current?.close(), [id, row.isEditing]);

  if (!row.allowSwipeActions) return <LDInboxRowContent {...row} />;

  const closeAnd = (act: () => void) => () => {
    swipeable.current?.close();
    act();
  };
  return (
    <Swipeable
      ref={swipeable}
      enabled={!row.isEditing}
      renderRightActions={() => (
        <Box cx={{ flexDirection: 'row' }}>
          <SwipeableAction
            variant="destructiveAlt"
            aria-label={nameAction(formatMessage(messages.delete), row.title)}
            icon={<DeleteOutlined htmlColor={palette.common.alwaysLight} />}
            onClick={closeAnd(() => archiveRow(id, objectId, type))}
            cx={{ width: 76, paddingHorizontal: spacing(1) }}
            testId="InboxRowArchiveAction.delete"
          >
            {formatMessage(messages.delete)}
          </SwipeableAction>
          {row.enablePinAction && !row.isSystemUser && (
            <InboxRowPinAction
              id={id}
              title={row.title}
              isPinned={isPinned}
              onPress={closeAnd(() => pinRow(id, isPinned))}
            />
          )}
        </Box>
      )}
    >
      <LDInboxRowContent {...row} />
    </Swipeable>
  );
}
