import { screen, userEvent } from '@testing-library/react-native';
import { getFormattedDataDateRange } from '@/domain/selling/insights/lookBack';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { GetCategoryTaxonomyDocument } from '@/graphql/generated/app';
import {
  CreateUpdateListingMutationDocument,
  useCreateUpdateListingMutationMutation,
} from '@/graphql/generated/post-flow';
import { SellerInsightsDashboardDocument } from '@/graphql/generated/seller-insights';
import { Button } from '@/kit/core/Button';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { MyListingsRoute } from '@/navigation/routes/selling';
import { SellerInsightsAddBrandScreen } from './lists/SellerInsightsAddBrandScreen';
import { SellerPerformanceDashboardScreen } from './SellerPerformanceDashboardScreen';

const texts = { save: 'Save' };

const { endDate: today } = getFormattedDataDateRange(1);

const thing = (id: number) => ({
  listingId: `thing-${id}`,
  title: `Thing ${id}`,
  price: '20',
  itemActions: { itemId: String(id) },
});

const series = (...counts: [categoryId: string, total: number][]) => ({
  categories: counts.map(([categoryId, total]) => ({ categoryId, metrics: [{ day: today, total }] })),
});

const insight = (...ids: number[]) => ({ totalCount: ids.length, listings: ids.map(thing) });

function answer(brandless: number[], withoutPhotos: number[], posted = series(['1', 16], ['2', 17])) {
  server.answer(SellerInsightsDashboardDocument, {
    sellerInsights: {
      addBrand: insight(...brandless),
      addImages: { ...insight(...withoutPhotos), minimumImagesPerListing: 2 },
      promote: insight(),
    },
    sellerPerformanceDashboard: {
      listingsPosted: posted,
      listingViews: series(),
      engagements: series(),
      listingsSold: series(),
    },
  });
}

/** Stands for the post flow, which saves with a brand and two photos. */
function Editing() {
  const [save] = useCreateUpdateListingMutationMutation();
  return (
    <Button onClick={() => void save({ variables: { listingInput: {} } }).then(() => LDNavigation.goBack())}>
      {texts.save}
    </Button>
  );
}

beforeEach(() => {
  server.answer(GetCategoryTaxonomyDocument, {
    getTaxonomy: {
      children: [
        { id: '1', label: 'Electronics' },
        { id: '2', label: 'Furniture' },
      ],
    },
  });
});

const open = () =>
  openScreen(SellerPerformanceDashboardScreen, {
    user: {},
    screens: {
      [MyListingsRoute.SellerInsightsAddBrand]: SellerInsightsAddBrandScreen,
      [LDNavigableRoute.PostStack]: Editing,
    },
  });

const press = async (name: string | RegExp) => {
  await routerIsFree();
  await userEvent.press(await screen.findByRole('button', { name }));
};

function answerSave(listingId: string, brand: string) {
  server.answer(CreateUpdateListingMutationDocument, {
    createOrUpdateListingV2: {
      listingId,
      photos: [{ uuid: 'a' }, { uuid: 'b' }],
      listingCategory: {
        id: '1',
        categoryAttributeMap: [{ attributeName: 'brand', attributeValue: [brand] }],
      },
    },
  });
}

it('lists several listings, and strikes off the one that has got what it lacked', async () => {
  answer([1, 2], []);
  await open();
  await press('View & update listings');
  expect(await screen.findByText('Add brand (2)')).toBeVisible();

  answerSave('thing-1', '');
  await press(/Thing 1/);
  await press('Save');
  expect(await screen.findByText('Add brand (2)')).toBeVisible();

  answerSave('thing-1', 'Kestrel');
  await press(/Thing 1/);
  await press('Save');
  expect(await screen.findByText('Add brand (1)')).toBeVisible();
  expect(screen.getByText('Thing 1')).toBeVisible();
  await routerIsFree();
  await userEvent.press(screen.getByTestId('SellerInsightsAddBrandScreen.goBack'));
  expect(await screen.findByText('Update listing')).toBeVisible();
  expect(screen.queryByText('Thing 1')).not.toBeOnTheScreen();
});

it('opens a single listing at once, and praises sellers who have nothing left to do', async () => {
  answer([], [3]);
  await open();
  answerSave('thing-3', '');
  await press('Update listing');
  await press('Save');
  expect(await screen.findByText('Nice work!')).toBeVisible();
  expect(server.sent('SellerInsightsDashboard')).toHaveLength(1);
});

it('praises nobody who has nothing for sale', async () => {
  server.answer(SellerInsightsDashboardDocument, {
    sellerInsights: { addBrand: null, addImages: null, promote: null },
    sellerPerformanceDashboard: {},
  });
  await open();
  expect(await screen.findByText('Post something to see how it does')).toBeVisible();
  expect(screen.queryByText('Nice work!')).not.toBeOnTheScreen();
});

it('narrows the charts down to one category, and back', async () => {
  answer([], []);
  await open();
  // In the sum above the chart, and in the table that screen readers find behind it.
  expect(await screen.findAllByText('33')).toHaveLength(2);
  await press('Furniture');
  expect(await screen.findAllByText('17')).toHaveLength(2);
  await press('Currently showing insights for Furniture.');
  expect(await screen.findAllByText('33')).toHaveLength(2);
});

it('shows the half that has arrived, and asks again for the other', async () => {
  server.answer(SellerInsightsDashboardDocument, { sellerInsights: null, sellerPerformanceDashboard: {} });
  await open();
  expect(await screen.findByText('Post something to see how it does')).toBeVisible();
  answer([], [3]);
  await press('Retry');
  expect(await screen.findByText('Thing 3')).toBeVisible();
});
