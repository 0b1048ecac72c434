import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { GetCategoryTaxonomyDocument } from '@/graphql/generated/app';
import { EVALUATE_PURCHASE_POST } from '@/graphql/generated/paid-posting';
import { GeneratePhotoUuidsDocument } from '@/graphql/generated/photos';
import {
  GetProductListingPriceRecommendationDocument,
  GetProductListingTitleAndDescriptionRecommendationDocument,
} from '@/graphql/generated/post-advice';
import { CreateUpdateListingMutationDocument } from '@/graphql/generated/post-flow';
import { CompletePurchaseDocument, StartPurchaseDocument } from '@/graphql/generated/purchases';
import { PurchaseProductType, PurchaseState } from '@/graphql/generated/schema';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { PostflowPhoenixRoute } from '@/navigation/routes/selling';
import { setPermission } from '@/platform/permissions/permissionService.web';
import { pickPhotos } from '@/platform/photos/photoPicker';
import { NativeLDPhotoUpload } from '@/platform/photos/photoUpload';
import { pressBack } from '@/platform/screen/back.web';
import { platformStore } from '@/platform/services/platformStore';
import { PhoenixPostFlowScreen } from './PhoenixPostFlowScreen';

const mockFile = (uri: string) => ({ uri, width: 512, height: 512 });

jest.mock('@/platform/photos/photoPicker', () => ({ pickPhotos: jest.fn() }));
jest.mock('@/platform/photos/photoFiles', () => ({
  photoFiles: {
    copy: async (uri: string) => mockFile(uri),
    crop: async (uri: string) => mockFile(`${uri}-square`),
    readBase64: async (uri: string) => uri,
    isCopy: () => true,
    removeAll: async () => undefined,
  },
}));
const upload = jest.spyOn(NativeLDPhotoUpload, 'upload');

const press = async (name: string | RegExp) => {
  await routerIsFree();
  await userEvent.setup().press(await screen.findByRole('button', { name }));
};
const type = (label: string, text: string) => {
  const field = screen.getByLabelText(label);
  fireEvent.changeText(field, text);
  fireEvent(field, 'blur');
};

async function addPhotos(...uris: string[]) {
  jest.mocked(pickPhotos).mockResolvedValueOnce(uris.map(mockFile));
  await press('Open camera roll');
}

/** The form lies below a summary. */
async function openForm() {
  await press('Edit your listing');
  expect(await screen.findByDisplayValue('40')).toBeOnTheScreen();
}

const lamp = {
  recommendedTitle: 'Brass lamp',
  recommendedDescription: 'Gives a warm light.',
  recommendedCategory: { categoryId: '3.2' },
};
const posted = () =>
  server.sent('CreateUpdateListingMutation').map(({ variables }) => variables.listingInput);

beforeEach(async () => {
  upload.mockReset().mockResolvedValue();
  setPermission('android.permission.READ_MEDIA_IMAGES', 'granted');
  server.answer(GetCategoryTaxonomyDocument, {
    getTaxonomy: { children: [{ id: '3', label: 'Home', children: [{ id: '3.2', label: 'Lighting' }] }] },
  });
  server.answer(GetProductListingTitleAndDescriptionRecommendationDocument, {
    productListingTitleAndDescriptionRecommendation: lamp,
  });
  server.answer(GetProductListingPriceRecommendationDocument, {
    productListingPriceRecommendation: {
      recommendedPriceMin: '20',
      recommendedPrice: '40',
      recommendedPriceMax: '60',
    },
  });
  server.answer(EVALUATE_PURCHASE_POST, { evaluatePurchasePost: { purchaseState: 'NONE' } });
  let places = 0;
  server.answer(GeneratePhotoUuidsDocument, ({ numberOfPhotos }) => ({
    generateS3PhotoUuids: Array.from({ length: numberOfPhotos }, () => {
      places += 1;
      return { uuid: `photo-${places}`, location: `https://storage.test/${places}?ticket` };
    }),
  }));
  server.answer(CreateUpdateListingMutationDocument, {
    createOrUpdateListingV2: { listingId: 'lamp-1', id: '1', title: 'My lamp', price: '200' },
  });
  await openScreen(PhoenixPostFlowScreen, {
    route: PostflowPhoenixRoute.PhoenixPostFlow,
    user: { profile: { location: { name: 'Evanston', latitude: 42, longitude: -87 } } },
    leadsTo: [LDNavigableRoute.ErrorDialog, LDNavigableRoute.SellFasterStack],
  });
});

it('makes a listing of photos, in which the words and the price of the seller stay', async () => {
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  upload.mockReturnValue(arrival);
  await addPhotos('a', 'b');
  await openForm();
  expect(screen.getByDisplayValue('Brass lamp')).toBeOnTheScreen();
  type('Title', ' My lamp ');
  type('Price', '$200');
  await act(async () => arrive());
  await press('Confirm & post');

  expect(await screen.findByText('Item posted!')).toBeOnTheScreen();
  expect(posted()).toMatchObject([
    {
      title: 'My lamp',
      description: 'Gives a warm light.',
      price: '200',
      categoryId: '3.2',
      latitude: 42,
      coverImageSquare: { uuid: 'photo-1' },
      additionalImages: [{ uuid: 'photo-2' }],
    },
  ]);

  await press('Sell 2x Faster');
  // The sheet below would close unseen.
  expect(pressBack()).toBe(false);
});

it('keeps a price that is advised while its seller chooses the category', async () => {
  let advise = () => {};
  server.answer(GetProductListingPriceRecommendationDocument, async () => {
    await new Promise<void>((resolve) => {
      advise = resolve;
    });
    return { productListingPriceRecommendation: { recommendedPrice: '40' } };
  });
  await addPhotos('a');
  await press('Edit your listing');
  await press(/^Category/);
  await act(async () => advise());
  await press('Lighting');
  expect(await screen.findByDisplayValue('40')).toBeOnTheScreen();
});

it('posts nothing once its seller has given it up', async () => {
  let arrive = () => {};
  upload.mockReturnValue(
    new Promise((resolve) => {
      arrive = resolve;
    }),
  );
  await addPhotos('a');
  await openForm();
  await press('Confirm & post');
  fireEvent.press(screen.getByLabelText('Close', { includeHiddenElements: true }));
  await press('Discard');
  await act(async () => arrive());
  await routerIsFree();
  expect(posted()).toEqual([]);
});

it('posts nothing without all of its photos, and tries the missing ones again', async () => {
  upload.mockImplementation(async ({ filePath }) => {
    if (filePath.startsWith('b')) throw new Error('Lost');
  });
  await addPhotos('a', 'b');
  await openForm();
  await press('Confirm & post');
  expect(await screen.findByText(/Photo 2 couldn’t be sent/, {}, { timeout: 15_000 })).toBeOnTheScreen();
  expect(posted()).toEqual([]);
});

it.each([
  [
    'nothing is recognized',
    "You've stumped us!",
    { productListingTitleAndDescriptionRecommendation: { recommendedTitle: null } },
  ],
  ['nobody could look at the photo', 'Enter Title', refusal('NO_ADVICE')],
])('lets sellers write the listing themselves when %s', async (_, summary, answer) => {
  server.answer(GetProductListingTitleAndDescriptionRecommendationDocument, () => answer);
  await addPhotos('a');
  expect(await screen.findByText(summary)).toBeOnTheScreen();
  await press('Edit your listing');
  await press('Confirm & post');
  expect(await screen.findByText('Error: Title is required')).toBeOnTheScreen();
  expect(posted()).toEqual([]);
});

it('takes the fee once the server asks for it, and only once', async () => {
  jest.spyOn(platformStore, 'unfinished').mockResolvedValue([]);
  jest.spyOn(platformStore, 'finish').mockResolvedValue();
  const buy = jest.spyOn(platformStore, 'buy').mockResolvedValueOnce({ status: 'cancelled' });
  server.answer(StartPurchaseDocument, { startPurchase: { orderId: '1' } });
  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Paid });
  server.answer(EVALUATE_PURCHASE_POST, {
    evaluatePurchasePost: {
      purchaseState: 'MANDATORY_POST_FEE',
      purchaseOptions: [
        {
          preferred: true,
          selected: true,
          title: { primary: 'Post', secondary: '1 item' },
          productInfo: {
            type: PurchaseProductType.ListingFeeSingle,
            paymentDataAndroid: { sku: 'single' },
          },
        },
      ],
    },
  });
  await addPhotos('a');
  await openForm();
  type('Price', '55');
  await press('Next: Payment');
  server.answer(CreateUpdateListingMutationDocument, () => refusal('POST_FEE_DUE'));
  await press('Post 1 item');
  await waitFor(() => expect(buy).toHaveBeenCalledTimes(1));
  expect(posted()).toHaveLength(1);

  buy.mockImplementationOnce(async () => {
    server.answer(CreateUpdateListingMutationDocument, () => refusal('BUSY'));
    return { status: 'paid', proof: 'proof' };
  });
  await press('Post 1 item');
  expect(await screen.findByText(/error-dialog.*BUSY/)).toBeOnTheScreen();
  server.answer(CreateUpdateListingMutationDocument, { createOrUpdateListingV2: { listingId: 'lamp-1' } });
  await routerIsFree();
  act(() => LDNavigation.goBack());
  await press('Confirm & post');
  expect(await screen.findByText('Item posted!')).toBeOnTheScreen();
  expect(posted().at(-1)).toMatchObject({ price: '55' });
  expect(buy).toHaveBeenCalledTimes(2);
});

it.each([
  [{ prohibited: { title: 'A knife' } }, 'A knife', 'Continue anyway'],
  [{ ...lamp, recommendedCategory: { categoryId: '5.1' } }, /Vehicles aren't/, 'Close'],
])(
  'says why it does not simply post %p',
  async (productListingTitleAndDescriptionRecommendation, reason, wayOn) => {
    server.answer(GetProductListingTitleAndDescriptionRecommendationDocument, {
      productListingTitleAndDescriptionRecommendation,
    });
    await addPhotos('a');
    expect(await screen.findByText(reason)).toBeOnTheScreen();
    await act(async () => {});
    const buttons = screen.getAllByRole('button', { name: wayOn });
    await userEvent.setup().press(buttons.at(-1) ?? screen.root);
    expect(screen.queryByText(reason)).not.toBeOnTheScreen();
    await press('Edit your listing');
    expect(screen.getByLabelText('Title')).toBeOnTheScreen();
  },
);
