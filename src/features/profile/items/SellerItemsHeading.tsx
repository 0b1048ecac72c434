import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { EmptyState } from '@/kit/core/EmptyState';
import { SellerListingsEmptyState } from '@/kit/core/icons/SellerListingsEmptyState';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { profileMessages as messages } from '../profile.messages';
import type { useSellerItems } from './useSellerItems';

interface SellerItems
  extends Pick<ReturnType<typeof useSellerItems>, 'error' | 'refetch' | 'loadingFirstPage'> {
  listings?: readonly unknown[] | null;
}

/** Heading above somebody's items, or the reason why there are none. */
export function SellerItemsHeading({ listings, error, refetch, loadingFirstPage }: SellerItems) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const renderNone = () => {
    if (loadingFirstPage) return <LDActivityIndicator />;
    if (error) return <LDCommonErrorState error={error} buttonHandler={refetch} />;
    return (
      <EmptyState
        icon={<SellerListingsEmptyState cx={styles.picture} />}
        headingComponent="h3"
        title={formatMessage(messages.noItems)}
        description={formatMessage(messages.noItemsText)}
      />
    );
  };
  return (
    <>
      <Box cx={styles.heading}>
        <Text component="h2" variant="h4" testId="public-profile.item-from-seller">
          {formatMessage(messages.itemsFromThisSeller)}
        </Text>
      </Box>
      {!listings?.length && renderNone()}
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  heading: { padding: spacing(0, 2, 2) },
  picture: { width: 120, height: 120 },
}));
