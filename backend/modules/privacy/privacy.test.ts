import { GetAdsPreferencesDocument, SetUserFlagDoNotSellMyDataDocument } from '@/graphql/generated/privacy';
import { TestBackend } from '../../testing/testBackend';

const backend = new TestBackend();
beforeEach(() => backend.reset());

it('remembers of each person alone what they have forbidden', async () => {
  await backend.ask(SetUserFlagDoNotSellMyDataDocument, { input: { active: true } }, { as: 'buyer' });
  const choicesOf = async (as: string) => (await backend.ask(GetAdsPreferencesDocument, {}, { as })).data;
  expect(await choicesOf('buyer')).toMatchObject({
    userFlagDoNotSellMyData: { active: true },
    userFlagDoNotUsePPID: { active: false },
  });
  expect(await choicesOf('seller')).toMatchObject({ userFlagDoNotSellMyData: { active: false } });
});
