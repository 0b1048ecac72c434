import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { logEvent } from '@/analytics/logEvent';
import { refusal } from '@/data/testing/fakeServer';
import { buildDefaultListingDraft } from '@/domain/selling/draft/buildDefaultListingDraft';
import { openScreen, routerIsFree, server, signIn } from '@/domain/testing/openScreen';
import { AffirmRejectDialogScreen } from '@/frame/dialogs/AffirmRejectDialogScreen';
import { ErrorDialogScreen } from '@/frame/dialogs/ErrorDialogScreen';
import { GetCategoryTaxonomyDocument } from '@/graphql/generated/app';
import { GET_LISTING_FOR_EDIT } from '@/graphql/generated/listing-for-edit';
import { GeneratePhotoUuidsDocument } from '@/graphql/generated/photos';
import {
  CreateUpdateListingMutationDocument,
  GetCategoryAttributesDocument,
  GetShippabilityDocument,
  GetShippingPostingInfoDocument,
} from '@/graphql/generated/post-flow';
import { SelectionMode } from '@/graphql/generated/schema';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { setPermission } from '@/platform/permissions/permissionService.web';
import { photoFiles } from '@/platform/photos/photoFiles';
import { NativeLDPhotoUpload } from '@/platform/photos/photoUpload';
import type { Breadcrumb } from '@/platform/services/errorReporting';
import { clearRecordedCalls, recordedCalls } from '@/platform/services/recorder';
import { LDPostFlowNavigator } from './LDPostFlowNavigator';
import { readStoredDraft, saveDraft } from './loading/storedDraft';

jest.mock('@/analytics/logEvent', () => ({ logEvent: jest.fn(), logSampledEvent: jest.fn() }));

jest.mock('@/platform/photos/photoFiles', () => ({
  photoFiles: {
    copy: async (uri: string) => ({ uri: `file:///${uri.split('/').at(-1)}`, width: 800, height: 600 }),
    crop: async (uri: string) => ({ uri: `${uri}-square`, width: 600, height: 600 }),
    measure: async () => [800, 600],
    store: (uri: string) => uri,
    restore: async (stored: string) => stored,
    isCopy: () => true,
    removeAll: async () => undefined,
  },
}));
const upload = jest.spyOn(NativeLDPhotoUpload, 'upload');

const image = (name: string) => ({ url: `https://pictures.test/${name}`, width: 800, height: 600 });

/** Its square cover has to be cut out, and uploaded. */
const chair = {
  id: '5',
  listingId: 'a-5',
  title: 'Oak chair',
  price: '40',
  photos: [
    { uuid: 'cover', mainImage: true, detailFull: image('cover'), detailSquare: null },
    { uuid: 'second', mainImage: false, detailFull: image('second'), detailSquare: null },
  ],
  listingCategory: { categoryV2: { id: '3.2' }, categoryAttributeMap: [] },
  locationDetails: { zipcode: '60201', locationName: 'Evanston, IL' },
};

const press = async (name: string | RegExp) => {
  await routerIsFree();
  await userEvent.setup().press(await screen.findByRole('button', { name }));
};

async function open(params: object = {}) {
  await openScreen(LDPostFlowNavigator, {
    route: LDNavigableRoute.PostStack,
    params,
    user: { userCapabilities: { canSellAnotherListing: true } },
    screens: {
      [LDNavigableRoute.AffirmRejectDialog]: AffirmRejectDialogScreen,
      [LDNavigableRoute.ErrorDialog]: ErrorDialogScreen,
    },
  });
  await routerIsFree();
}

/** Long enough for a draft to be stored, and for a step to take presses. */
const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 600)));

const saved = () => server.sent('CreateUpdateListingMutation').map(({ variables }) => variables.listingInput);

beforeEach(() => {
  upload.mockReset().mockResolvedValue();
  server.answer(GetCategoryTaxonomyDocument, {
    getTaxonomy: { children: [{ id: '3', label: 'Home', children: [{ id: '3.2', label: 'Chairs' }] }] },
  });
  server.answer(GET_LISTING_FOR_EDIT, { listing: chair });
  server.answer(GeneratePhotoUuidsDocument, {
    generateS3PhotoUuids: [{ uuid: 'square', location: 'https://storage.test/square' }],
  });
  server.answer(CreateUpdateListingMutationDocument, {
    createOrUpdateListingV2: { id: '5', listingId: 'a-5', title: 'Oak chair' },
  });
});

it.each([
  ['a copy of an old listing', { listingId: 'a-5', isSellAnotherFlow: true }],
  ['an old listing', { listingId: 'a-5' }],
])('keeps a half-written post while its seller looks at %s', async (_, params) => {
  await open();
  fireEvent.changeText(await screen.findByLabelText('Title'), 'Brass lamp');
  await pause();
  screen.unmount();

  await open(params);
  expect(await screen.findByDisplayValue('Oak chair')).toBeOnTheScreen();
  await pause();
  screen.unmount();

  jest.mocked(logEvent).mockClear();
  await open();
  expect(await screen.findByDisplayValue('Brass lamp')).toBeOnTheScreen();
  const [session, ...others] = new Set(reportedSessions());
  expect(session).toBe((await readStoredDraft())?.postSessionId);
  expect(others).toEqual([]);
});

it('doesn’t offer a post again that is out', async () => {
  signIn();
  const photo = { id: '1', uri: 'https://pictures.test/1', uuid: '1', isStored: true };
  await saveDraft({
    ...buildDefaultListingDraft(),
    title: 'Brass lamp',
    categoryId: '3.2',
    price: 40,
    location: { zipcode: '60201' },
    coverPhotoOriginal: photo,
    coverPhotoSquare: photo,
    cachedAutocategorization: { title: 'Brass lamp' },
  });

  await open();
  for (const button of ['Next', 'Next', 'Next', 'Post']) {
    await press(button);
    await pause();
  }
  expect(await screen.findByText('Posted!')).toBeOnTheScreen();
  screen.unmount();
  expect(await readStoredDraft()).toBeUndefined();
});

const reportedSessions = () =>
  jest.mocked(logEvent).mock.calls.flatMap(([, params]) => params?.flow_session_id ?? []);

const lastView = () =>
  jest
    .mocked(logEvent)
    .mock.calls.findLast(([name, params]) => /flow_ui/.test(name) && params?.action_type === 'Show');

it('opens a listing for changes above a post that is being written', async () => {
  await open();
  const session = { flow_session_id: lastView()?.[1]?.flow_session_id };
  fireEvent.changeText(await screen.findByLabelText('Title'), 'Brass lamp');
  await routerIsFree();
  act(() => LDCommonNavs.editListing({ listingId: 'a-5', id: '5' }));
  expect(await screen.findByDisplayValue('Oak chair')).toBeOnTheScreen();
  await routerIsFree();
  expect(lastView()).toEqual(['editflow_ui_event', expect.not.objectContaining(session)]);
  act(() => LDNavigation.popRootNavigator());
  expect(await screen.findByDisplayValue('Brass lamp')).toBeOnTheScreen();
  // Its steps are counted as those of the new post again.
  await routerIsFree();
  expect(lastView()).toEqual(['postflow_ui_event', expect.objectContaining(session)]);
});

it('loads the listing for changes again when it failed to load', async () => {
  server.answer(GET_LISTING_FOR_EDIT, () => refusal(500));
  await open({ listingId: 'a-5' });
  await screen.findByText('Sorry, something went wrong');
  server.answer(GET_LISTING_FOR_EDIT, { listing: chair });
  await press('Try again');
  expect(await screen.findByDisplayValue('Oak chair')).toBeOnTheScreen();
});

it('says that no more photos fit in', async () => {
  const others = Array.from({ length: 9 }, (_, index) => ({
    uuid: `${index}`,
    detailFull: image(`${index}`),
  }));
  server.answer(GET_LISTING_FOR_EDIT, { listing: { ...chair, photos: [...chair.photos, ...others] } });
  setPermission('android.permission.READ_MEDIA_IMAGES', 'granted');
  await open({ listingId: 'a-5' });
  await userEvent.setup().press(await screen.findByText('Add photo'));
  const choose = async (place: number) =>
    fireEvent.press(await screen.findByTestId(`post-flow-select-photos-screen.item.${place}`));
  await choose(1);
  expect(screen.queryByText('You can add up to 12 photos')).not.toBeOnTheScreen();
  await choose(2);
  expect(await screen.findByText('You can add up to 12 photos')).toBeOnTheScreen();
});

it('keeps the cover, and says so, when the next one can’t be fetched', async () => {
  await open({ listingId: 'a-5' });
  await screen.findByDisplayValue('Oak chair');
  let lose = (_: Error) => {};
  const fetching = new Promise<never>((_, reject) => {
    lose = reject;
  });
  jest.spyOn(photoFiles, 'copy').mockReturnValueOnce(fetching);
  await press('Remove cover photo');
  expect(screen.getByTestId('spinner-message')).toBeOnTheScreen();
  await act(async () => lose(new TypeError('Network request failed')));
  expect(await screen.findByText('Sorry, something went wrong')).toBeOnTheScreen();
  expect(screen.queryByTestId('spinner-message')).not.toBeOnTheScreen();
  await press('Got it');
  expect(screen.getByText('2 of 12')).toBeOnTheScreen();

  await press('Remove cover photo');
  expect(await screen.findByText('1 of 12')).toBeOnTheScreen();
});

it('asks for a category where the former one can’t be chosen any more', async () => {
  server.answer(GET_LISTING_FOR_EDIT, {
    listing: { ...chair, listingCategory: { categoryV2: { id: '99' } } },
  });
  await open({ listingId: 'a-5', editAtStep: 1 });
  await pause();
  await press('Next');
  expect(await screen.findByText('Choose a category')).toBeOnTheScreen();
});

it('takes a double tap for one, as the next step has its button in the same place', async () => {
  await open({ listingId: 'a-5', editAtStep: 2 });
  await pause();
  const next = await screen.findByRole('button', { name: 'Next' });
  // The second tap comes at once, however long the machine takes for the step.
  const clock = jest.spyOn(performance, 'now').mockReturnValue(performance.now());
  fireEvent.press(next);
  await routerIsFree();
  fireEvent.press(await screen.findByRole('button', { name: 'Save' }));
  await pause();
  clock.mockRestore();
  expect(saved()).toEqual([]);
});

it('stays closed when it was left before its listing had loaded', async () => {
  let answer = () => {};
  server.answer(GET_LISTING_FOR_EDIT, async () => {
    await new Promise<void>((resolve) => {
      answer = resolve;
    });
    return { listing: chair };
  });
  await open({ listingId: 'a-5', editAtStep: 2 });
  act(() => LDNavigation.popRootNavigator());
  await act(async () => answer());
  await pause();
  expect(screen.getByText(/^Home/)).toBeOnTheScreen();
});

describe('saving changes', () => {
  /** Photos begin to go out at once. */
  async function openLastStep() {
    await open({ listingId: 'a-5', editAtStep: 3 });
    await screen.findByRole('button', { name: 'Save' });
    await pause();
  }

  it('sends nothing without a photo that failed, and all of them at the next try', async () => {
    upload.mockRejectedValue(new Error('No connection'));
    await openLastStep();
    await press('Save');
    expect(await screen.findByText('Some photos could not be uploaded')).toBeOnTheScreen();
    expect(saved()).toEqual([]);

    upload.mockResolvedValue();
    await press('Try again');
    await waitFor(() => expect(saved()).toHaveLength(1));
    expect(saved()[0]).toMatchObject({
      listingId: 'a-5',
      coverImageSquare: { uuid: 'square' },
      coverImageFullSize: { uuid: 'cover' },
      additionalImages: [{ uuid: 'second' }],
    });
    expect(await screen.findByText('Posted!')).toBeOnTheScreen();
  });

  it('is told of under one id: events, photos and the listing itself', async () => {
    jest.mocked(logEvent).mockClear();
    clearRecordedCalls();
    await openLastStep();
    await press('Save');
    await waitFor(() => expect(saved()).toHaveLength(1));
    const events = reportedSessions();
    const photos = recordedCalls('errorReporting').flatMap(({ details }) => {
      const { category, data } = details as Partial<Breadcrumb>;
      return category === 'photos' ? data?.flow_session_id : [];
    });
    expect(events.length).toBeGreaterThan(1);
    expect(photos).toHaveLength(2);
    const [id, ...others] = new Set([...events, ...photos]);
    expect(others).toEqual([]);
    expect(saved()[0]).toMatchObject({ postSessionId: id });
  });

  it('sends what was changed here, and leaves the rest as another phone has made it', async () => {
    await open({ listingId: 'a-5', editAtStep: 2 });
    fireEvent.changeText(await screen.findByLabelText('Price'), '$45');
    await pause();
    await press('Next');
    await pause();
    const renamed = { ...chair, title: 'Oak armchair', isFirmOnPrice: true };
    server.answer(GET_LISTING_FOR_EDIT, { listing: { ...renamed, price: '60' } });
    server.answer(CreateUpdateListingMutationDocument, () => refusal(500));
    await press('Save');
    await waitFor(() => expect(saved()).toHaveLength(1));
    expect(saved()[0]).toMatchObject({ title: 'Oak armchair', isFirmPrice: true, price: '45' });

    // It has been saved, although nobody was told: the former price is a change by now.
    server.answer(GET_LISTING_FOR_EDIT, { listing: { ...renamed, price: '45' } });
    await press('Got it');
    await press('Back');
    fireEvent.changeText(await screen.findByLabelText('Price'), '$40');
    await pause();
    await press('Next');
    await pause();
    await press('Save');
    await waitFor(() => expect(saved()).toHaveLength(2));
    expect(saved()[1]).toMatchObject({ title: 'Oak armchair', price: '40' });
  });

  it.each([
    ['leaves the brand as another phone has made it', [], ['Kestrel']],
    ['sends a brand that was emptied here', [/^brand/, 'Clear', 'Close'], []],
  ])('%s, though all pass the step with the details', async (_, presses, attributeValue) => {
    const attribute = { selectionMode: SelectionMode.SimpleList, priority: 1, values: ['Oakley', 'Kestrel'] };
    const withBrand = (brand: string) => ({
      ...chair,
      listingCategory: {
        categoryV2: { id: '3.2' },
        categoryAttributeMap: [
          { attributeName: 'size', attributeValue: ['L'] },
          { attributeName: 'brand', attributeValue: [brand] },
        ],
      },
    });
    server.answer(GetCategoryAttributesDocument, {
      getCategoryAttributes: {
        attributes: ['color', 'brand', 'size'].map((name) => ({
          ...attribute,
          attributeName: name,
          uiAttributeName: name,
        })),
      },
    });
    server.answer(GET_LISTING_FOR_EDIT, { listing: withBrand('Oakley') });
    await open({ listingId: 'a-5', editAtStep: 1 });
    await screen.findByText('color');
    for (const name of presses) await press(name);
    for (const name of ['Next', 'Next']) {
      await pause();
      await press(name);
    }
    await pause();
    server.answer(GET_LISTING_FOR_EDIT, { listing: withBrand('Kestrel') });
    await press('Save');
    await waitFor(() => expect(saved()).toHaveLength(1));
    expect(saved()[0]).toMatchObject({
      categoryAttributes: expect.arrayContaining([{ attributeName: 'brand', attributeValue }]),
    });
  });

  it('sends a ZIP code alone, as its middle isn’t where the item is', async () => {
    const place = { zipcode: '60614', locationName: 'Chicago, IL', lat: 41.9, lon: -87.6 };
    jest
      .spyOn(LDCommonNavs, 'presentLocationPicker')
      .mockImplementationOnce((props: { resultCallback?: (picked: typeof place) => void }) =>
        props.resultCallback?.(place),
      );
    await openLastStep();
    await userEvent.press(screen.getByText('Edit'));
    await press('Save');
    await waitFor(() => expect(saved()).toHaveLength(1));
    expect(saved()[0]).toMatchObject({ zipcode: '60614' });
    expect(saved()[0]).not.toHaveProperty('latitude');
  });

  it('leaves shipping off that was offered and switched off again, whatever else is changed', async () => {
    server.answer(GetShippingPostingInfoDocument, {
      fetchShippingPostingInfo: {
        shippingSellerMinItemPrice: '5',
        shippingSellerMaxItemPrice: '500',
        parcels: [{ id: 'small' }],
      },
    });
    server.answer(GetShippabilityDocument, {
      shippability: { allowShipping: true, shippingEnabledByDefault: true },
    });
    await open({ listingId: 'a-5', editAtStep: 3, toggleShippingOn: true });
    await press('Got it');
    const toggle = await screen.findByRole('switch', { name: /nationwide/ });
    await waitFor(() => expect(toggle).toBeChecked());
    await pause();
    await userEvent.press(toggle);
    server.answer(GetShippabilityDocument, {
      shippability: { allowShipping: true, shippingEnabledByDefault: true, allowBuyNow: true },
    });
    for (const button of ['Back', 'Back', 'Next', 'Next', 'Save']) {
      await press(button);
      await pause();
    }
    await waitFor(() => expect(saved()).toHaveLength(1));
    expect(saved()[0]).toMatchObject({ shippingEnabled: false });
  });

  it('ends when its seller cancels while photos are on their way', async () => {
    let arrive = () => {};
    upload.mockReturnValue(
      new Promise((resolve) => {
        arrive = resolve;
      }),
    );
    await openLastStep();
    await press('Save');
    await press('Cancel');
    expect(await screen.findByRole('button', { name: 'Discard' })).toBeOnTheScreen();
    expect(screen.getByText('Save', { includeHiddenElements: true })).toBeOnTheScreen();
    await act(async () => arrive());
    await press('Discard');
    await pause();
    expect(saved()).toEqual([]);
  });

  it('opens nothing over what its seller does by then', async () => {
    let answer = () => {};
    server.answer(CreateUpdateListingMutationDocument, async () => {
      await new Promise<void>((resolve) => {
        answer = resolve;
      });
      return { createOrUpdateListingV2: { id: '5', listingId: 'a-5' } };
    });
    await openLastStep();
    await press('Save');
    await waitFor(() => expect(saved()).toHaveLength(1));
    await act(async () => LDNavigation.popRootNavigator());
    await act(async () => answer());
    await pause();
    expect(screen.getByText(/^Home/)).toBeOnTheScreen();
    expect(screen.queryByText('Posted!')).not.toBeOnTheScreen();
  });
});
