import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { logBrazeEvent } from '@/analytics/braze';
import { refusal } from '@/data/testing/fakeServer';
import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { GeneratePhotoUuidsDocument } from '@/graphql/generated/photos';
import {
  GetMyServicesDocument,
  GetServicePostPurchaseReviewDocument,
  GetServicesFormDataDocument,
  PostServiceListingDocument,
  RepostServiceListingDocument,
  UpdateServiceListingDocument,
  ValidateServiceListingDocument,
} from '@/graphql/generated/services';
import { GetFederatedLoginInfoDocument } from '@/graphql/generated/sign-in';
import { navigationRef } from '@/navigation/navigationRef';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { ServicePostingRoute } from '@/navigation/routes/services';
import { CheckResult } from '@/platform/permissions/permissions';
import * as photoPicker from '@/platform/photos/photoPicker';
import { NativeLDPhotoUpload } from '@/platform/photos/photoUpload';
import { googleBusiness } from '@/platform/services/googleBusiness';
import { GoogleLoginStatusCodes } from '@/platform/services/googleLoginStatusCodes';
import { googleSignIn } from '@/platform/services/signInGoogle';
import { selectSessionUserId } from '@/state/session/sessionUserId';
import { selectServicePostDraft } from '@/state/slices/servicePosting';
import { store } from '@/state/store';
import type { ServicePostFormValues } from './ServicePostFormValues';
import { ServicePostingNavigator } from './ServicePostingNavigator';

jest.mock('@/analytics/braze', () => ({ logBrazeEvent: jest.fn() }));
jest.mock('@/platform/photos/photoFiles', () => ({
  photoFiles: {
    removeAll: async () => undefined,
    copy: async (uri: string) => ({ uri, width: 4, height: 3 }),
    crop: async () => ({ uri: 'file:///new.jpg', width: 3, height: 3 }),
  },
}));
jest.mock('@/domain/photos/shrinkForUpload', () => ({
  shrinkForUpload: async (uri: string) => ({ uri, discard: () => undefined }),
}));

const introduction = 'We plant bulbs while you sleep, and you find out in spring. '.repeat(3);

const service: ServicePostFormValues = {
  id: '5002',
  businessName: 'Bulbs at Night',
  introduction,
  categoryId: '109',
  location: '62711',
  pricing: 'startingPrice',
  quoteMinCents: '19.99',
  quoteRate: '1',
};

/** The same, as the server has it. */
const posted = {
  id: '5002',
  businessName: 'Bulbs at Night',
  description: introduction,
  categoryId: '109',
  location: '62711',
  quote: { startingCost: 19.99, rate: '1' },
};

const open = (screenName: string, params: object = {}) =>
  openScreen(ServicePostingNavigator, {
    route: ServicePostingRoute.ServicePostingStack,
    params: { screen: screenName, params },
    user: {},
    leadsTo: [LDNavigableRoute.ErrorDialog, LDNavigableRoute.CertaloVerify],
  });

const press = async (name: string | RegExp) =>
  userEvent.setup().press(await screen.findByRole('button', { name }));

/** The choice between one price and two has the same name as the field below it. */
const type = (label: string, text: string) => {
  const field = screen.getAllByLabelText(label).at(-1);
  if (field) fireEvent.changeText(field, text);
};

const readDraft = () => selectServicePostDraft(store.getState(), selectSessionUserId(store.getState()));

const inputOf = (operation: string) => server.sent(operation).at(-1)?.variables.input;

beforeEach(() => {
  jest.clearAllMocks();
  server.answer(GetServicesFormDataDocument, {
    servicesFormData: {
      categories: [{ id: '109', displayName: 'Garden design' }],
      quoteRates: [{ id: '1', displayName: 'Per hour', unitCost: 'hour' }],
    },
  });
  server.answer(GetServicePostPurchaseReviewDocument, {
    servicePostPurchaseReview: { securityFlag: null, displayOrderDetails: { isFreePost: true } },
  });
  server.answer(GetMyServicesDocument, { myServices: { services: [posted] } });
});

it('takes a new service from the form to its end, and then forgets the draft', async () => {
  server.answer(ValidateServiceListingDocument, { validateServiceListing: { errors: [] } });
  server.answer(PostServiceListingDocument, { createServiceListing: { service: { id: '7' }, errors: [] } });
  await open(ServicePostingRoute.PostServiceOverview);
  await press('Next');
  expect(await screen.findAllByText(/is required/)).toHaveLength(4);
  expect(server.sent('ValidateServiceListing')).toHaveLength(0);

  type('My business name', 'Bulbs at Night');
  type('My introduction', introduction);
  type('My location', '62711');
  type('Starting price', '19.99');
  await press('Category');
  await userEvent.setup().press(await screen.findByRole('radio', { name: 'Garden design' }));
  await press('Rate');
  await userEvent.setup().press(await screen.findByRole('radio', { name: 'Per hour' }));
  await waitFor(() => expect(readDraft()).toMatchObject({ location: '62711' }));
  await press('Next');

  expect(await screen.findByText('$19.99 starting price/hour')).toBeOnTheScreen();
  expect(screen.getByText('Verification completed!')).toBeOnTheScreen();
  await press('Confirm and post');
  expect(await screen.findByText('Service posted!')).toBeOnTheScreen();
  expect(inputOf('PostServiceListing')).toMatchObject({
    formValues: { businessName: 'Bulbs at Night', quoteMinCents: 1999, quoteRate: '1' },
    paymentDetails: { paymentMethodId: '' },
  });
  expect(readDraft()).toBeUndefined();
  const drafts = jest
    .mocked(logBrazeEvent)
    .mock.calls.filter(([name]) => name === 'services_post_form_initiated');
  expect(drafts).toHaveLength(1);
});

it('says what the server finds wrong, and keeps what was typed', async () => {
  const errors = [{ detail: 'No magic, please.' }, { detail: 'And no cats.' }];
  server.answer(UpdateServiceListingDocument, { updateServiceListing: { errors } });
  await open(ServicePostingRoute.PostServiceOverview, { service });
  expect(screen.getByText('Edit my service')).toBeOnTheScreen();
  await press('Save');
  expect(await screen.findByText(/No magic, please\./)).toHaveTextContent(/Validation Error/);
  expect(inputOf('UpdateServiceListing')).toMatchObject({ servicePostId: '5002', version: 1 });
  expect(readDraft()).toBeUndefined();
});

it('saves what was changed here, and leaves the rest as another phone has made it', async () => {
  const elsewhere = { ...posted, location: '62704', quote: { startingCost: 30, endingCost: 40, rate: '1' } };
  server.answer(GetMyServicesDocument, { myServices: { services: [elsewhere] } });
  server.answer(UpdateServiceListingDocument, { updateServiceListing: { errors: [] } });
  await open(ServicePostingRoute.PostServiceOverview, { service });
  type('My business name', 'Bulbs at Dawn');
  await press('Save');
  await screen.findByText('Service updated!');
  expect(inputOf('UpdateServiceListing')).toMatchObject({
    formValues: {
      businessName: 'Bulbs at Dawn',
      location: '62704',
      quoteMinCents: 3000,
      quoteMaxCents: 4000,
    },
  });
});

it('saves nothing while the photo that people see can’t be sent', async () => {
  let fail = (_: Error) => {};
  server.answer(
    GeneratePhotoUuidsDocument,
    () =>
      new Promise((resolve) => {
        fail = () => resolve(refusal('NO_ROOM'));
      }),
  );
  server.answer(UpdateServiceListingDocument, { updateServiceListing: { errors: [] } });
  jest.spyOn(PermissionHelper, 'checkPermission').mockResolvedValue(CheckResult.GRANTED);
  jest
    .spyOn(photoPicker, 'pickPhotos')
    .mockResolvedValue([{ uri: 'file:///picked.jpg', width: 4, height: 3 }]);
  await open(ServicePostingRoute.PostServiceOverview, {
    service: { ...service, profilePhoto: 'https://old' },
  });
  await press('My profile photo');
  await press('Save');
  expect(server.sent('UpdateServiceListing')).toHaveLength(0);
  await act(async () => fail(new Error()));
  expect(await screen.findByText('Error uploading your photo.')).toBeOnTheScreen();
  expect(server.sent('UpdateServiceListing')).toHaveLength(0);

  await press('Save');
  expect(await screen.findByText('Service updated!')).toBeOnTheScreen();
});

it('goes back to the photo picked before when the next one can’t be sent, and saves that', async () => {
  let arrive = () => {};
  jest.spyOn(NativeLDPhotoUpload, 'upload').mockReturnValue(
    new Promise((resolve) => {
      arrive = resolve;
    }),
  );
  let photos = 0;
  server.answer(GeneratePhotoUuidsDocument, () => {
    photos += 1;
    if (photos === 2) return refusal('NO_ROOM');
    return { generateS3PhotoUuids: [{ uuid: `photo-${photos}`, location: 'https://storage.test' }] };
  });
  server.answer(UpdateServiceListingDocument, { updateServiceListing: { errors: [] } });
  jest.spyOn(PermissionHelper, 'checkPermission').mockResolvedValue(CheckResult.GRANTED);
  const pick = jest.spyOn(photoPicker, 'pickPhotos');
  await open(ServicePostingRoute.PostServiceOverview, { service });
  for (const name of ['first', 'second']) {
    pick.mockResolvedValueOnce([{ uri: `file:///${name}.jpg`, width: 4, height: 3 }]);
    await press('My profile photo');
  }
  expect(await screen.findByText('Error uploading your photo.')).toBeOnTheScreen();
  await act(async () => arrive());
  await press('Save');
  expect(await screen.findByText('Service updated!')).toBeOnTheScreen();
  expect(JSON.stringify(inputOf('UpdateServiceListing'))).toContain('photo-1');
});

it('shows who pays for a post what it costs with tax', async () => {
  const dollars = (value: number) => ({ value, currency: 'USD' });
  const paymentBreakdown = { subtotal: dollars(25), salesTax: dollars(1.56), total: dollars(26.56) };
  server.answer(GetServicePostPurchaseReviewDocument, {
    servicePostPurchaseReview: { securityFlag: null, purchaseConfirmation: { paymentBreakdown } },
  });
  await open(ServicePostingRoute.PostServicePurchase, { variant: 'REPOST', service });
  for (const text of ['Subtotal', '$25.00', 'Sales tax', '$1.56', 'Total', '$26.56']) {
    expect(await screen.findByText(text)).toBeOnTheScreen();
  }
});

it('lets people post again only once their identity is checked', async () => {
  let securityFlag: 'CERTALO_REQUIRED' | 'CERTALO_PENDING' | 'VIDEO_CALL_REQUIRED' | null =
    'CERTALO_REQUIRED';
  server.answer(GetServicePostPurchaseReviewDocument, () => ({
    servicePostPurchaseReview: { securityFlag },
  }));
  server.answer(RepostServiceListingDocument, { repostServiceListing: { service: { id: '5002' } } });
  await open(ServicePostingRoute.PostServicePurchase, { variant: 'REPOST', service });
  // Asked without a press.
  expect(await screen.findByText('Verification required')).toBeOnTheScreen();
  await press('Cancel');
  securityFlag = 'CERTALO_PENDING';
  await press('Confirm and repost');
  await press('Verify me');
  expect(await screen.findByText(/^\/verify-identity/)).toBeOnTheScreen();
  expect(server.sent('RepostServiceListing')).toHaveLength(0);
});

it('doesn’t take a review that failed for one that was passed', async () => {
  server.answer(GetServicePostPurchaseReviewDocument, () => refusal('BROKEN'));
  await open(ServicePostingRoute.PostServicePurchase, { variant: 'REPOST', service });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText('Verification completed!')).not.toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Confirm and repost' })).toBeDisabled();
  server.answer(GetServicePostPurchaseReviewDocument, { servicePostPurchaseReview: { securityFlag: null } });
  await userEvent.setup().press(retry);
  expect(await screen.findByText('Verification completed!')).toBeOnTheScreen();
});

describe('reviews from Google', () => {
  const business = (name: string) => ({ name: `locations/${name}`, title: name });
  const review = (day: number, comment?: string) => ({
    name: String(day),
    reviewer: { displayName: `Customer ${day}` },
    starRating: 'FOUR',
    comment,
    createTime: `2026-01-0${day}T00:00:00Z`,
  });

  beforeEach(() => {
    server.answer(GetFederatedLoginInfoDocument, { federatedLoginInfo: { state: 's', clientId: 'c' } });
    jest.spyOn(googleSignIn, 'signIn').mockResolvedValue({ serverAuthCode: '' });
    jest.spyOn(googleBusiness, 'findAccount').mockResolvedValue('accounts/1');
    jest.spyOn(googleBusiness, 'listBusinesses').mockResolvedValue([business('Shop'), business('Nursery')]);
  });

  it('come into the form: the latest five of the chosen business that say something', async () => {
    const reviews = [
      review(3, 'c'),
      review(8, 'h'),
      review(1, 'a'),
      review(5),
      review(2, 'b'),
      review(7, 'g'),
      review(6, 'f'),
    ];
    const findReviews = jest
      .spyOn(googleBusiness, 'findReviews')
      .mockResolvedValue({ reviews, averageRating: 4, totalReviewCount: 9 });
    server.answer(UpdateServiceListingDocument, { updateServiceListing: { errors: [] } });
    await open(ServicePostingRoute.PostServiceOverview, { service });
    await press(/Connect with Google/);
    await userEvent.setup().press(await screen.findByRole('radio', { name: 'Nursery' }));
    await press('Next');
    expect(await screen.findByText('“h”')).toBeOnTheScreen();
    expect(findReviews).toHaveBeenCalledWith('accounts/1', 'locations/Nursery', expect.anything());
    await press('Add reviews');
    await press('Close');
    expect(await screen.findByText('5 reviews added')).toBeOnTheScreen();

    // It is still the same service that is being changed.
    await press('Save');
    await screen.findByText('Service updated!');
    const { formValues } = Object(inputOf('UpdateServiceListing'));
    expect(formValues).toMatchObject({ numReviews: 9, rating: 4, reviewsSource: 'google' });
    expect(formValues.reviews.map(({ text }: { text: string }) => text)).toEqual(['h', 'g', 'f', 'c', 'b']);
  });

  it('stay on top when the form is answered late, and what follows waits below them', async () => {
    const answer = server.hold('UpdateServiceListing');
    await open(ServicePostingRoute.PostServiceOverview, { service });
    await press('Save');
    await waitFor(() => expect(server.sent('UpdateServiceListing')).toHaveLength(1));
    await press(/Connect with Google/);
    await screen.findByRole('radio', { name: 'Nursery' });
    await act(async () => answer({ data: { updateServiceListing: { errors: [] } } }));
    await routerIsFree();
    expect(screen.queryByText('Service updated!')).not.toBeOnTheScreen();
    act(() => navigationRef.goBack());
    expect(await screen.findByText('Service updated!')).toBeOnTheScreen();
  });

  it('aren’t said to be added when there are only stars', async () => {
    jest.spyOn(googleBusiness, 'findReviews').mockResolvedValue({ reviews: [review(1)] });
    await open(ServicePostingRoute.PostServiceOverview, { service });
    await press(/Connect with Google/);
    await press('Next');
    expect(await screen.findByText("We don't see any reviews")).toBeOnTheScreen();
    expect(screen.queryByRole('button', { name: 'Add reviews' })).not.toBeOnTheScreen();
  });

  it('say nothing of a sign-in that was cancelled', async () => {
    const cancelled = Object.assign(new Error(), { code: GoogleLoginStatusCodes.SIGN_IN_CANCELLED });
    jest.mocked(googleSignIn.signIn).mockRejectedValue(cancelled);
    await open(ServicePostingRoute.PostServiceOverview, { service });
    await press(/Connect with Google/);
    expect(screen.queryByText(/error signing in/)).not.toBeOnTheScreen();
    jest.mocked(googleSignIn.signIn).mockRejectedValue(new Error());
    await press(/Connect with Google/);
    expect(await screen.findByText(/error signing in to Google/)).toBeOnTheScreen();
  });
});
