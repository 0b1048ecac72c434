import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { bookedOrders } from '@/domain/purchase/awaitedPurchases';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { AffirmRejectDialogScreen } from '@/frame/dialogs/AffirmRejectDialogScreen';
import {
  EvaluateJobPostDocument,
  GetEmployerImageUrlDocument,
  GetJobPropertiesDocument,
  ProcessJobPostSectionDocument,
  PurchaseJobPostDocument,
} from '@/graphql/generated/jobs';
import { CompletePurchaseDocument, StartPurchaseDocument } from '@/graphql/generated/purchases';
import { PurchaseState } from '@/graphql/generated/schema';
import { navigationRef } from '@/navigation/navigationRef';
import { JobPostingRoute } from '@/navigation/routes/jobs';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { setAppState } from '@/platform/device/appStateSource.web';
import { CheckResult } from '@/platform/permissions/permissions';
import * as photoPicker from '@/platform/photos/photoPicker';
import { NativeLDPhotoUpload } from '@/platform/photos/photoUpload';
import { platformStore } from '@/platform/services/platformStore';
import { JobPostingNavigator } from './JobPostingNavigator';

const buy = jest.spyOn(platformStore, 'buy');
const upload = jest.spyOn(NativeLDPhotoUpload, 'upload');
const pick = jest.spyOn(photoPicker, 'pickPhotos');

const user = userEvent.setup();
const button = (name: string) => screen.findByRole('button', { name });
const press = async (name: string) => {
  await user.press(await button(name));
  await routerIsFree();
};
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const choose = async (field: string, option: string) => {
  await press(field);
  await user.press(await screen.findByRole('radio', { name: option }));
};

const open = () =>
  openScreen(JobPostingNavigator, {
    route: JobPostingRoute.JobPostingStack,
    user: {},
    screens: { [LDNavigableRoute.AffirmRejectDialog]: AffirmRejectDialogScreen },
    leadsTo: [LDNavigableRoute.ErrorDialog],
  });

async function fill() {
  type('Job location', '62704');
  type('Job title', 'Mechanic');
  type('Job description', 'You repair bikes. '.repeat(10));
  await choose('Job category', 'Animal Care');
  await choose('Employment type', 'Part time');
  type('Company name', 'Torres Bikes');
  type('Application URL', 'torres.test');
}

const sentPost = () => server.sent('ProcessJobPostSection').at(-1)?.variables.input;

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(PermissionHelper, 'checkAndRequestPermission').mockResolvedValue(CheckResult.GRANTED);
  jest.spyOn(platformStore, 'unfinished').mockResolvedValue([]);
  jest.spyOn(platformStore, 'finish').mockResolvedValue();
  buy.mockResolvedValue({ status: 'paid', proof: 'proof' });
  upload.mockResolvedValue();
  server.answer(GetJobPropertiesDocument, {
    jobProperties: { jobTypes: [{ value: 'PART_TIME', label: 'Part time' }] },
  });
  server.answer(GetEmployerImageUrlDocument, {
    employerImageUrl: { id: 'place', url: 'https://photos.test/place' },
  });
  server.answer(ProcessJobPostSectionDocument, {
    processJobPostSection: { errorsOverviewSection: [], errorsDetailsSection: [] },
  });
  server.answer(EvaluateJobPostDocument, {
    evaluateJobPost: { expirationDate: '2025-02-04', priceToDisplay: '$25.00', sku: 'job_post' },
  });
  bookedOrders.clear();
  let state: PurchaseState = PurchaseState.Open;
  server.answer(StartPurchaseDocument, () => ({ startPurchase: { orderId: '1', sku: 'job_post', state } }));
  server.answer(CompletePurchaseDocument, () => {
    state = PurchaseState.Paid;
    return { completePurchase: state };
  });
  server.answer(PurchaseJobPostDocument, { purchaseJobPost: { success: true } });
});

it('sells a checked job once, also when posting fails after the payment', async () => {
  await open();
  await press('Next');
  expect(await screen.findByText('Error: Job title is required')).toBeOnTheScreen();
  await fill();
  await press('Next');
  expect(sentPost()).toMatchObject({
    formValues: { overviewSection: { applyValue: 'https://torres.test', employmentType: 'PART_TIME' } },
  });

  expect(await screen.findByText('Expires February 4, 2025')).toBeOnTheScreen();
  await press('Confirm purchase');
  expect(screen.getByText('Please agree to the Terms of Service to continue')).toBeOnTheScreen();
  expect(buy).not.toHaveBeenCalled();

  server.answer(PurchaseJobPostDocument, () => refusal(500));
  await user.press(screen.getByRole('checkbox'));
  await press('Confirm purchase');
  expect(await screen.findByText(/^\/error-dialog/)).toBeOnTheScreen();
  server.answer(PurchaseJobPostDocument, { purchaseJobPost: { success: true } });
  act(() => navigationRef.goBack());
  await press('Confirm purchase');

  expect(await screen.findByText('Success')).toBeOnTheScreen();
  expect(buy).toHaveBeenCalledTimes(1);
  // The first press has asked twice, as an answer can get lost.
  expect(server.sent('PurchaseJobPost')).toHaveLength(3);
  // Back leaves the whole flow.
  act(() => navigationRef.goBack());
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
});

it('leads nobody back into a job that they have left while it was checked', async () => {
  const answer = server.hold('ProcessJobPostSection');
  await open();
  await fill();
  await user.press(await button('Next'));
  await waitFor(() => expect(sentPost()).toBeDefined());
  act(() => navigationRef.goBack());
  const checked = { errorsOverviewSection: [], errorsDetailsSection: [] };
  await act(async () => answer({ data: { processJobPostSection: checked } }));
  await routerIsFree();
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['Home']);
});

it('says nothing of a lost answer to who has just paid', async () => {
  let isLost = true;
  server.answer(PurchaseJobPostDocument, () => {
    if (!isLost) return { purchaseJobPost: { success: true } };
    isLost = false;
    throw new TypeError('Network request failed');
  });
  await open();
  await fill();
  await press('Next');
  await user.press(await screen.findByRole('checkbox'));
  await press('Confirm purchase');
  expect(await screen.findByText('Success')).toBeOnTheScreen();
  expect(buy).toHaveBeenCalledTimes(1);
  await routerIsFree();
});

it('posts a job whose payment is approved later, without a second one', async () => {
  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Pending });
  await open();
  await fill();
  await press('Next');
  await user.press(await screen.findByRole('checkbox'));
  await press('Confirm purchase');
  expect(await screen.findByText(/Your payment is pending/)).toBeOnTheScreen();
  await press('OK');
  expect(server.sent('StartPurchase')[0]?.variables.input).toEqual({
    sku: 'job_post',
    postId: Object(sentPost()).jobId,
  });

  server.answer(StartPurchaseDocument, { startPurchase: { orderId: '1', state: PurchaseState.Pending } });
  await press('Confirm purchase');
  await press('OK');
  expect(server.sent('PurchaseJobPost')).toEqual([]);
  server.answer(StartPurchaseDocument, { startPurchase: { orderId: '1', state: PurchaseState.Paid } });
  await press('Confirm purchase');
  expect(await screen.findByText('Success')).toBeOnTheScreen();
  expect(buy).toHaveBeenCalledTimes(1);
});

it('keeps a job that is being written until it is posted or given up', async () => {
  const title = () => screen.getByLabelText('Job title').props.value;
  await open();
  await fill();
  act(() => setAppState('background'));
  // The phone ends the app.
  screen.unmount();
  setAppState('active');
  await open();
  expect(title()).toBe('Mechanic');
  await press('Close');
  expect(await screen.findByText(/^Home/)).toBeOnTheScreen();
  await open();
  expect(title()).toBe('');

  await fill();
  await press('Next');
  await user.press(await screen.findByRole('checkbox'));
  await press('Confirm purchase');
  expect(await screen.findByText('Success')).toBeOnTheScreen();
  await open();
  expect(title()).toBe('');
});

it('sells nothing without a price', async () => {
  server.answer(EvaluateJobPostDocument, { evaluateJobPost: { priceToDisplay: null, sku: 'job_post' } });
  await open();
  await fill();
  await press('Next');
  expect(await button('Confirm purchase')).toBeDisabled();
  expect(screen.queryByText('$0.00')).not.toBeOnTheScreen();
});

it('says what the marketplace finds wrong, and keeps what was written', async () => {
  server.answer(ProcessJobPostSectionDocument, {
    processJobPostSection: {
      errorsOverviewSection: [{ fieldName: 'Job title', message: 'Too loud' }],
      errorsDetailsSection: [{ fieldName: 'Pay', message: 'Too low' }],
    },
  });
  await open();
  await fill();
  await press('Next');
  expect(await screen.findByText('Job title: Too loud\nPay: Too low')).toBeOnTheScreen();
  await press('OK');
  expect(screen.getByLabelText('Job title')).toHaveProp('value', 'Mechanic');
});

it('waits for a logo on its way, and posts none without it', async () => {
  await open();
  await fill();
  const photo = { uri: 'file:///logo.jpg', width: 9, height: 9, type: 'image/jpeg', size: 5_000_000 };
  pick.mockResolvedValue([{ ...photo, type: 'image/png' }]);
  await press('Company logo (optional)');
  expect(await screen.findByText('Please select a jpg image.')).toBeOnTheScreen();
  await press('OK');

  pick.mockResolvedValue([photo]);
  upload.mockRejectedValueOnce(new Error('The place is gone'));
  await press('Company logo (optional)');
  expect(await screen.findByText('Please try again')).toBeOnTheScreen();
  await press('OK');

  let arrive: () => void = () => undefined;
  upload.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  await press('Company logo (optional)');
  await press('Next');
  expect(sentPost()).toBeUndefined();
  await act(async () => arrive());
  expect(await screen.findByText('Job listing price:')).toBeOnTheScreen();
  expect(sentPost()).toMatchObject({
    formValues: { overviewSection: { companyLogo: { id: 'place', url: 'https://photos.test/place' } } },
  });
});
