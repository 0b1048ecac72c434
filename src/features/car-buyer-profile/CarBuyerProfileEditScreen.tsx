import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { isItemId } from '@/data/ids';
import { LDCarBuyerProfileController } from '@/domain/car-buyer-profile/LDCarBuyerProfileController';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { getLDNavigationCloseButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { usePresentError } from '@/frame/usePresentError';
import {
  NUDGE_CAR_BUYER_PROFILE,
  useDiscusssionCarBuyerProfileQuery,
} from '@/graphql/generated/car-buyer-profile';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { WhenLoaded } from '@/kit/core/WhenLoaded';
import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useWhenLeft } from '@/navigation/useWhenLeft';
import { CarBuyerProfileForm } from './CarBuyerProfileForm';
import { carBuyerProfileMessages as messages } from './carBuyerProfile.messages';
import { DualAvatarDisplay } from './DualAvatarDisplay';
import { CBPEventAction, trackCBPEvent } from './trackCBPEvent';
import { type CarBuyerProfile, useSaveCarBuyerProfile } from './useSaveCarBuyerProfile';

const SCREEN_NAME = 'CarBuyerProfileEditScreen';

/** How car dealers reach a buyer. */
export function CarBuyerProfileEditScreen() {
  const { formatMessage } = useIntl();
  const client = useApolloClient();
  const closeScreen = useCloseScreen();
  const { startLoading, stopLoading, setSuccessful } = useLoadingState();
  const { id, listing, sendToDealer, nudgeOnCancel } = useListing();
  const { profile, error, askAgain } = useKnownProfile();
  const saveProfile = useSaveCarBuyerProfile(listing, sendToDealer);
  const isSaved = useRef(false);
  const presentError = usePresentError();

  useLogOnce(() => {
    trackCBPEvent(CBPEventAction.Open);
    LDCarBuyerProfileController.getUserLastSeenModalStorage()
      .setItem(Date.now())
      .catch(() => undefined);
  });
  useWhenLeft(() => {
    if (isSaved.current) return;
    trackCBPEvent(CBPEventAction.Dismiss);
    if (nudgeOnCancel) {
      client.mutate({ mutation: NUDGE_CAR_BUYER_PROFILE, variables: listing }).catch(() => undefined);
    }
  });

  async function save(next: CarBuyerProfile) {
    startLoading();
    try {
      await saveProfile(next);
    } catch (error) {
      stopLoading();
      presentError({ error });
      return;
    }
    isSaved.current = true;
    trackCBPEvent(CBPEventAction.Submit);
    const isChanged = JSON.stringify(next) !== JSON.stringify(profile);
    const sent = isChanged ? messages.infoUpdatedAndSent : messages.infoSent;
    setSuccessful(formatMessage(sendToDealer ? sent : messages.infoUpdated));
    closeScreen();
  }

  return (
    <LDScreen safeAreaMode="all" screenName={SCREEN_NAME} dismissKeyboardOnTap>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        leftItems={[getLDNavigationCloseButton()]}
        baseTestID={SCREEN_NAME}
      />
      <ScreenContent
        gutter
        scrollable
        ScrollViewProps={{ contentContainerStyle: { gap: 24, paddingVertical: 16 } }}
      >
        {id && <DualAvatarDisplay listingId={id} />}
        <Text align="center">{formatMessage(messages.respondFasterText)}</Text>
        <WhenLoaded data={profile} error={error} onRetry={askAgain} loadingState={<LDActivityIndicator />}>
          {(known) => <CarBuyerProfileForm profile={known} sendToDealer={sendToDealer} onSubmit={save} />}
        </WhenLoaded>
      </ScreenContent>
    </LDScreen>
  );
}

/** Some callers know the listing only by its item id. */
function useListing() {
  const params = useScreenParams(LDNavigableRoute.CarBuyerProfile) ?? {};
  const { listingId: id, itemId, sendToDealer = true, nudgeOnCancel = false } = params;
  const listing = isItemId(id)
    ? { itemId: { itemId: String(id) }, listingId: itemId }
    : { itemId: itemId ? { itemId } : undefined, listingId: id };
  return { id: id ?? itemId, listing, sendToDealer, nudgeOnCancel };
}

/** The stored profile, or what the account tells where there is none. A form without it would overwrite it. */
function useKnownProfile() {
  const { user } = useCurrentUser();
  const { data, error, refetch } = useDiscusssionCarBuyerProfileQuery({
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  const known = data?.autoBuyerProfile;
  const own = user?.profile;
  const profile: CarBuyerProfile | undefined = data && {
    name: known?.name ?? own?.name ?? '',
    phoneNumber: known ? (known.phoneNumber ?? '') : (own?.isPhoneNumberVerified && own.phoneNumber) || '',
    email: known ? (known.email ?? '') : (user?.account?.email ?? ''),
  };
  return { profile, error, askAgain: () => refetch().catch(() => undefined) };
}
