import { useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { Swipeable, type SwipeableHandle } from '@/kit/core/swipeable/Swipeable';
import { SwipeableAction } from '@/kit/core/swipeable/SwipeableAction';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Tick } from '@/kit/native/row/Tick';
import type { MyListing } from '../data/MyListingsDataContext';
import { MyListingsListItemActionStack } from './MyListingsListItemActionStack';
import { MyListingsListItemLabel } from './MyListingsListItemLabel';
import { MyListingsListItemPopdown } from './MyListingsListItemPopdown';
import { countsMessage, rowMessages as messages } from './row.messages';
import type { RowActionType } from './rowActionTypes';

interface MyListingsListItemProps {
  listing: MyListing;
  index: number;
  isChecked: boolean;
  isArchived: boolean;
  isEditing: boolean;
  onClick: (listing: MyListing) => void;
  onArchivePress: (listing: MyListing) => void;
  onUnarchivePress: (listing: MyListing) => void;
  onCheckboxChange: (listing: MyListing, selected: boolean) => void;
  onLongPress: (listing: MyListing) => void;
  onAction: (type: RowActionType, listing: MyListing) => Promise<void>;
  onDismissNotice: (listingId: string) => void;
}

/** One of the seller's own listings. */
export function MyListingsListItem({
  listing,
  index,
  isChecked,
  isArchived,
  isEditing,
  onClick,
  onArchivePress,
  onUnarchivePress,
  onCheckboxChange,
  onLongPress,
  onAction,
  onDismissNotice,
}: MyListingsListItemProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const testId = `MyListingsListItem.${index}`;
  const { listingId, popdown } = listing;
  const row = useRef<SwipeableHandle>(null);
  // The row is recycled for another listing, or shows ticks from now on.
  useEffect(() => {
    if (listingId || isEditing) row.current?.close();
  }, [listingId, isEditing]);

  function press() {
    if (isEditing) onCheckboxChange(listing, !isChecked);
    else if (!isArchived) onClick(listing);
  }

  const renderAction = () => (
    <SwipeableAction
      variant="destructive"
      onClick={() => {
        row.current?.close();
        if (isArchived) onUnarchivePress(listing);
        else onArchivePress(listing);
      }}
      testId={`MyListingsListItemSwipeableAction.${index}`}
    >
      {formatMessage(isArchived ? messages.unarchive : messages.archive)}
    </SwipeableAction>
  );

  return (
    <Swipeable ref={row} enabled={!isEditing} renderRightActions={renderAction}>
      <ButtonBase
        {...(isEditing && { role: 'checkbox', 'aria-checked': isChecked })}
        feedback={isEditing || !isArchived}
        onClick={press}
        onLongClick={() => onLongPress(listing)}
        cx={styles.row}
        testId={testId}
      >
        {isEditing && <Tick isSelected={isChecked} testId={`MyListingsListItemCheckbox.${index}`} />}
        <Thumbnail listing={listing} />
        <Box cx={styles.texts}>
          <MyListingsListItemLabel key={listingId} listing={listing} testId={`${testId}.Label`} />
          <Box cx={styles.lower}>
            <Box cx={styles.texts}>
              <Text variant="primaryBody2" noWrap testId={`${testId}.title`}>
                {listing.title}
              </Text>
              <Counts listing={listing} isArchived={isArchived} testId={`${testId}.viewsAndConversations`} />
            </Box>
            {!isEditing && !isArchived && <ChevronRightOutlined />}
          </Box>
        </Box>
      </ButtonBase>
      {!isEditing && (
        <MyListingsListItemActionStack
          listing={listing}
          archived={isArchived}
          onAction={onAction}
          testId={`${testId}.actionButtons`}
        />
      )}
      {popdown && (
        <MyListingsListItemPopdown
          popdown={popdown}
          onDismiss={onDismissNotice}
          testId={`${testId}.popdown`}
        />
      )}
    </Swipeable>
  );
}

function Thumbnail({ listing: { photos, title } }: { listing: MyListing }) {
  const styles = useStyles();
  const url = photos?.find(({ list }) => list?.url)?.list?.url;
  return url ? <Image src={url} alt={title ?? undefined} variant="rounded" cx={styles.image} /> : null;
}

interface CountsProps {
  listing: MyListing;
  isArchived: boolean;
  testId: string;
}

function Counts({ listing: { viewCount, discussionCount }, isArchived, testId }: CountsProps) {
  const { formatMessage } = useIntl();
  const views = viewCount ?? 0;
  const conversations = discussionCount ?? 0;
  const hasBoth = String(views > 0 && conversations > 0);
  return (
    <Text variant="secondaryBody2" color="secondary" testId={testId}>
      {isArchived ? ' ' : formatMessage(countsMessage, { views, conversations, hasBoth })}
    </Text>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    padding: spacing(1.5, 2),
    outlineOffset: -2,
  },
  image: { width: 64, height: 64 },
  texts: { flex: 1, minWidth: 0 },
  lower: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
}));
