import { act, screen, waitFor } from '@testing-library/react-native';
import { E2EContext } from '@/config/E2EContext';
import { keepInterstitial } from '@/domain/ads/interstitial/interstitialCache';
import { openOfferWallVar } from '@/domain/ads/interstitial/interstitialModal';
import { useNavigateToInterstitialAd } from '@/domain/ads/interstitial/useNavigateToInterstitialAd';
import { arePrivacyChoicesKnownVar, hasInterstitialAdShownVar } from '@/domain/ads/manager/adState';
import { AdPlacementTypes, OFFERWALL } from '@/domain/ads/modules/adModules';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { GetAdModulesDocument } from '@/graphql/generated/ads';
import { AdModuleComponentId, AdModuleType } from '@/graphql/generated/schema';
import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { AdsRoute } from '@/navigation/routes/premium';
import { http } from '@/platform/network/http';
import { LDGoogleAdManager } from '@/platform/services/adManager';
import { AdModulesProvider } from './AdModulesProvider';

const { InterstitialIDBB } = AdPlacementTypes;

function Content() {
  useNavigateToInterstitialAd(InterstitialIDBB, true, 'Browse');
  return null;
}

const Page = () => (
  <AdModulesProvider
    componentId={AdModuleComponentId.ItemDetail}
    listing={{ listingId: 'lamp-1' }}
    scrolled={false}
    loading={false}
  >
    <Content />
  </AdModulesProvider>
);

/** The ads come after the page has been drawn. */
async function openPageWithAds(opening?: Parameters<typeof openScreen>[1], page = Page) {
  const before = server.sent('GetAdModules').length;
  await openScreen(page, opening);
  await waitFor(() => expect(server.sent('GetAdModules')).toHaveLength(before + 1));
  await act(async () => {});
}

const top = () => navigationRef.getCurrentRoute()?.name;

async function goBack() {
  await routerIsFree();
  await act(async () => LDNavigation.goBack());
}

beforeEach(() => {
  hasInterstitialAdShownVar(false);
  arePrivacyChoicesKnownVar(true);
  openOfferWallVar(undefined);
  server.answer(GetAdModulesDocument, { getAdModules: { ads: [], placements: [] } });
});

test('asks for no ad before it is known what the person allows', async () => {
  arePrivacyChoicesKnownVar(false);
  await openScreen(Page);
  expect(server.sent('GetAdModules')).toEqual([]);
  await act(async () => void arePrivacyChoicesKnownVar(true));
  await waitFor(() => expect(server.sent('GetAdModules')).toHaveLength(1));
});

test('offers lie over the page to which somebody returns, once per start', async () => {
  const wall = { moduleType: AdModuleType.Interstitial, format: OFFERWALL, title: 'Offers near you' };
  server.answer(GetAdModulesDocument, { getAdModules: { ads: [wall], placements: [] } });
  await openPageWithAds();
  await goBack();
  expect(top()).toBe('Home');
  expect(openOfferWallVar()).toMatchObject({ adModule: wall, originScreenName: 'Browse' });

  openOfferWallVar(undefined);
  hasInterstitialAdShownVar(true);
  screen.unmount();
  await openPageWithAds();
  await goBack();
  expect(top()).toBe('Home');
  expect(openOfferWallVar()).toBeUndefined();
});

test('an automated run can do without them', async () => {
  const wall = { moduleType: AdModuleType.Interstitial, format: OFFERWALL, title: 'Offers near you' };
  server.answer(GetAdModulesDocument, { getAdModules: { ads: [wall], placements: [] } });
  const withoutAds = { shouldShowInterstitialAd: false };
  await openPageWithAds({}, () => (
    <E2EContext value={withoutAds}>
      <Page />
    </E2EContext>
  ));
  await goBack();
  expect(top()).toBe('Home');
  expect(openOfferWallVar()).toBeUndefined();
});

describe('an ad that was loaded in time', () => {
  const load = (adId: string) =>
    LDGoogleAdManager.loadAd({
      adId,
      adType: 'search',
      adUnitId: 'unit',
      channel: '',
      query: '',
      templateId: '',
      validAdSizes: [],
    });

  async function openPageWithLoadedAd() {
    jest.spyOn(http, 'get').mockResolvedValue({ data: { headline: 'Sofas' } } as never);
    await openPageWithAds({ leadsTo: [AdsRoute.InterstitialAd] });
    const { cacheKey } = await load('way back');
    keepInterstitial(InterstitialIDBB, { cacheKey, googleDisplayAd: {} as never });
  }

  test('takes the place of the page that somebody leaves', async () => {
    await openPageWithLoadedAd();
    await goBack();
    expect(top()).toBe(AdsRoute.InterstitialAd);
    expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([
      'Home',
      AdsRoute.InterstitialAd,
    ]);
  });

  test('stands in nobody’s way once so many others have been loaded that it is gone', async () => {
    await openPageWithLoadedAd();
    for (let index = 0; index < 12; index += 1) await load(String(index));
    await goBack();
    expect(top()).toBe('Home');
  });
});
