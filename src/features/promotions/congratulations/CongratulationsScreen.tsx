import { useState } from 'react';
import { useIntl } from 'react-intl';
import { LDAnalyticsNavigation, LDNavigatorElementType } from '@/analytics/LDAnalyticsNavigation';
import { transformArchivedMyOffersSellingQuery } from '@/data/transforms/sellingCards';
import { useMyListingsNavigation } from '@/domain/selling/useMyListingsNavigation';
import { getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { useAndroidBackButton } from '@/frame/useAndroidBackButton';
import { usePresentError } from '@/frame/usePresentError';
import type { SellingListingFragment } from '@/graphql/generated/listing-dashboard';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { Image } from '@/kit/core/Image';
import { FastList } from '@/kit/core/list/FastList';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { logError } from '@/platform/debugLog';
import { LDListingPromoStatePillRow } from '../LDListingPromoStatePillRow';
import { sellFasterMessages } from '../sell-faster/sellFaster.messages';
import { CongratulationsRow } from './CongratulationsRow';
import { congratulationsMessages as messages } from './congratulations.messages';
import { useFreedPlace } from './useFreedPlace';

interface CongratulationsParams {
  soldListing: SellingListingFragment;
  otherListings: SellingListingFragment[];
}

const NAME = 'CongratulationsScreen';

/** After the sale of a promoted item the seller chooses the next one. */
export function CongratulationsScreen() {
  const params = useRequiredRouteParams<CongratulationsParams>('soldListing', 'otherListings');
  return (
    <LDScreen screenName={NAME} safeAreaMode="all">
      {params && <CongratulationsScreenContent {...params} />}
    </LDScreen>
  );
}

function CongratulationsScreenContent({ soldListing, otherListings }: CongratulationsParams) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const [selectedId, setSelectedId] = useState<string>();
  const { startLoading, setSuccessful, stopLoading } = useLoadingState();
  const { navigateToMyListings } = useMyListingsNavigation();
  const { hasPlace, moveTo, refetch, findItemAndAutoPromote } = useFreedPlace(soldListing);
  const presentError = usePresentError();
  const sold = transformArchivedMyOffersSellingQuery(soldListing);
  const selected = otherListings.find(({ id }) => id === selectedId);

  const { run: promote } = useSingleAction(async () => {
    if (!selected) return;
    startLoading();
    try {
      await moveTo(selected);
    } catch (error) {
      stopLoading();
      presentError({ error });
      return;
    }
    await refetch().catch((error) => logError(error, 'After a moved promotion'));
    setSuccessful(undefined, () => LDNavigation.popRootNavigator());
  });

  const leave = () =>
    LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
      title: formatMessage(messages.autoTitle),
      body: formatMessage(messages.autoBody),
      affirmText: formatMessage(commonActions.ok),
      onAffirm: () => {
        findItemAndAutoPromote();
        LDNavigation.performWhenAvailable(() => LDNavigation.popRootNavigator());
      },
    });
  const cancel = () => {
    LDAnalyticsNavigation.trackNavigationButtonClick(
      { screenName: NAME, elementName: LDNavigatorElementType.Cancel },
      true,
    );
    leave();
  };
  useAndroidBackButton(() => {
    leave();
    return true;
  });

  return (
    <>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        rightItems={[{ ...getLDNavigationCancelButton(NAME), pressHandler: cancel }]}
      />
      <Box cx={styles.sold}>
        <Image src={sold.image} cx={styles.picture} testId="ld.congratulations-header.cover-image" />
        <Box cx={styles.texts}>
          <LDListingPromoStatePillRow listing={soldListing} />
          <Text numberOfLines={1} testId="ld.congratulations-header.title">
            {sold.title}
          </Text>
        </Box>
      </Box>
      <Text component="h2" variant="h5" cx={styles.heading}>
        {formatMessage(messages.selectNext)}
      </Text>
      <FastList
        data={otherListings}
        extraData={selectedId}
        keyExtractor={({ listingId }) => listingId}
        renderItem={({ item }) => (
          <CongratulationsRow
            listing={item}
            isSelected={item === selected}
            tapHandler={({ id }) => setSelectedId(id ?? undefined)}
          />
        )}
      />
      <ScreenFooter gutter cx={styles.footer}>
        <Button variant="primary" size="large" disabled={!selected || !hasPlace} onClick={() => promote()}>
          {formatMessage(sellFasterMessages.promote)}
        </Button>
        <Button variant="flat" onClick={() => navigateToMyListings()}>
          {formatMessage(messages.seeAll)}
        </Button>
      </ScreenFooter>
    </>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  sold: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    marginHorizontal: spacing(2),
    paddingVertical: spacing(2),
    borderBottomWidth: 1,
    borderBottomColor: palette.divider,
  },
  picture: { width: 64, height: 64, borderRadius: 4 },
  texts: { flex: 1, alignItems: 'flex-start', gap: spacing(0.5) },
  heading: { margin: spacing(2) },
  footer: { gap: spacing(1) },
}));
