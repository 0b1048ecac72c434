import type { ApolloClient } from '@apollo/client';
import { LdAnalyticsInbox, UpgradeModalType } from '@/analytics/LdAnalyticsInbox';
import { translate } from '@/config/texts/translate';
import { interrupt } from '@/frame/interrupt';
import { UPDATE_APP } from '@/graphql/generated/app-update';
import type { useBottomSheetModal } from '@/kit/core/sheet/BottomSheetModalProvider';
import { LDActionNew } from '@/kit/native/icons/LDActionNew';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ParamsOf } from '@/navigation/routes/route';
import { getVersion } from '@/platform/device/device';
import { appUpgradeMessages as messages } from './appUpgrade.messages';
import { OptionalAppUpgradeModalContent } from './OptionalAppUpgradeModalContent';

type ShowSheet = ReturnType<typeof useBottomSheetModal>['show'];

/** Offers the newer version that the server knows of, or lets nobody go on without it. */
export async function offerUpgrade(client: ApolloClient, showSheet: ShowSheet) {
  const { data } = await client.query({
    query: UPDATE_APP,
    variables: { appversion: getVersion() },
    fetchPolicy: 'cache-first',
  });
  const update = data?.updateApp;
  const appStoreUrl = update?.appStoreUrl ?? '';
  const playStoreUrl = update?.playStoreUrl ?? '';

  if (update?.updateType === 'Optional') {
    const show = () => {
      LdAnalyticsInbox.trackAppUpgradeUIEvent(UpgradeModalType.PARTIAL);
      showSheet({
        name: 'App-upgrade-Modal',
        snapPoints: [310],
        ScreenHeaderProps: { title: <LDSVG localSVG={LDActionNew} /> },
        BottomSheetProps: { 'aria-label': translate(messages.modalTitle) },
        content: () => (
          <OptionalAppUpgradeModalContent appStoreUrl={appStoreUrl} playStoreUrl={playStoreUrl} />
        ),
      });
      return true;
    };
    LDNavigation.performWhenAvailable(() => void interrupt(show));
  }
  if (update?.updateType === 'Forced') {
    LdAnalyticsInbox.trackAppUpgradeUIEvent(UpgradeModalType.FULL);
    closeApp({ iosAppStoreUrl: appStoreUrl, androidPlayStoreUrl: playStoreUrl });
  }
}

/** Links, notifications and the end of a session still open screens: the notice comes back on top of them. */
function closeApp(stores: ParamsOf<typeof LDNavigableRoute.UpdateApp>) {
  const cover = () => {
    if (navigationRef.getRootState()?.routes.at(-1)?.name === LDNavigableRoute.UpdateApp) return;
    LDNavigation.performWhenAvailable(() => {
      LDNavigation.navigateToRoute(LDNavigableRoute.UpdateApp, stores);
    });
  };
  cover();
  navigationRef.addListener('state', cover);
}
