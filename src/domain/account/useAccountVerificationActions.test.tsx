import { act } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { ChangePhoneNumberConfirmDocument, ChangePhoneNumberDocument } from '@/graphql/generated/account';
import { useAccountVerificationActions } from './useAccountVerificationActions';

let actions: ReturnType<typeof useAccountVerificationActions>;

function Caller() {
  actions = useAccountVerificationActions();
  return null;
}

const code = { otp: '123456', phoneNumber: '+1 (555) 123-4567', referenceId: 'ref' };

beforeEach(() => openScreen(Caller, { user: {} }));

test('sends and confirms the bare digits of a number', async () => {
  server.answer(ChangePhoneNumberDocument, { changePhoneNumber: { referenceId: 'ref' } });
  server.answer(ChangePhoneNumberConfirmDocument, { changePhoneNumberConfirm: true });
  await act(async () => expect(await actions.sendCode('(555) 123-4567')).toEqual({ referenceId: 'ref' }));
  await act(async () => expect(await actions.verifyCode(code)).toEqual({}));
  const number = { phoneNumber: '5551234567', countryCode: 1 };
  expect(server.sent('ChangePhoneNumber')[0]?.variables).toEqual(number);
  expect(server.sent('ChangePhoneNumberConfirm')[0]?.variables).toEqual({
    ...number,
    otp: '123456',
    referenceId: 'ref',
  });
});

test('hands back why a number or code is refused', async () => {
  server.answer(ChangePhoneNumberDocument, () => refusal('INVALID_PHONE_NUMBER'));
  server.answer(ChangePhoneNumberConfirmDocument, { changePhoneNumberConfirm: false });
  await act(async () =>
    expect(await actions.sendCode('5551234567')).toEqual({
      referenceId: '',
      error: expect.objectContaining({ code: 'INVALID_PHONE_NUMBER', requestError: expect.any(Error) }),
    }),
  );
  await act(async () =>
    expect(await actions.verifyCode(code)).toEqual({
      error: expect.objectContaining({ requestError: expect.any(Error) }),
    }),
  );
});
