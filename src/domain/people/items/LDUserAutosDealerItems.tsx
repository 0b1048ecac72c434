import { useState } from 'react';
import { useIntl } from 'react-intl';
import {
  PUBLIC_PROFILE_AUTOS_DEALER_ITEMS_QUERY,
  type PublicProfileAutosDealerItemsQuery,
} from '@/graphql/generated/profiles';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDButton } from '@/kit/native/LDButton';
import { LDMargin } from '@/kit/native/LDMargin';
import { ItemGrid } from './ItemGrid';
import { useItemPages } from './useItemPages';

interface LDUserAutosDealerItemsProps {
  userId: string | number;
  onClickItem?: (item: NonNullable<PublicProfileAutosDealerItemsQuery['userItems']>[number]) => void;
  /** The second page of cars waits until somebody asks for it. */
  useLoadMoreConfirmationButton?: boolean;
  onFirstLoadMoreCallback?: () => void;
  customLoadMoreButtonText?: string;
}

/** The cars of a dealer. */
export function LDUserAutosDealerItems({
  userId,
  onClickItem,
  useLoadMoreConfirmationButton = false,
  onFirstLoadMoreCallback,
  customLoadMoreButtonText,
}: LDUserAutosDealerItemsProps) {
  const { formatMessage } = useIntl();
  const pages = useItemPages(PUBLIC_PROFILE_AUTOS_DEALER_ITEMS_QUERY, Number(userId));
  const [isWaiting, setIsWaiting] = useState(useLoadMoreConfirmationButton);
  const goOn = () => {
    setIsWaiting(false);
    onFirstLoadMoreCallback?.();
    pages.loadMore().catch(() => undefined);
  };
  return (
    <ItemGrid
      pages={pages}
      onClickItem={onClickItem}
      withDetails
      moreButton={
        isWaiting &&
        !pages.isEndReached && (
          <LDMargin marginTopStep={4} marginBottomStep={4} axisDistribution="center">
            <LDButton
              title={customLoadMoreButtonText || formatMessage(commonActions.viewMoreItems)}
              buttonType="primary"
              buttonSize="large"
              onClick={goOn}
            />
          </LDMargin>
        )
      }
    />
  );
}
