import {
  GetReportReasonsDocument,
  ReportListingDocument,
  ReportUserDocument,
} from '@/graphql/generated/reports';
import { ReportReasonType } from '@/graphql/generated/schema';
import { TestBackend } from '../../testing/testBackend';
import { listings } from '../listings/listings';
import { reports } from './reports';

const backend = new TestBackend();
beforeEach(() => backend.reset());

async function report(reportedUserId: string, reasonId: string, additionalText = '', as = 'buyer') {
  const data = { reportedUserId, reasonId, additionalText };
  const { errors } = await backend.ask(ReportUserDocument, { data }, { as });
  return errors?.[0]?.extensions?.code;
}

it.each(Object.values(ReportReasonType))('has reasons to report something of kind %s', async (type) => {
  const { data } = await backend.ask(GetReportReasonsDocument, { type });
  expect(data?.getReportReasons?.length).toBeGreaterThan(2);
});

it('keeps one report of each complaint, and takes none without a reason', async () => {
  const seller = String(backend.world.people.named('seller').id);
  expect(await report(seller, 'scam.fake')).toBeUndefined();
  expect(await report(seller, 'scam.fake')).toBeUndefined();
  expect(await report(seller, '0')).toBe('NOTE_REQUIRED');
  expect(await report(seller, '0', 'Sings at night')).toBeUndefined();
  expect(await report(seller, 'stolen')).toBe(404);
  expect(await report(seller, 'scam.fake', '', 'seller')).toBe(403);
  expect(reports(backend.world).all()).toMatchObject([
    { kind: 'USER', subjectId: seller, reasonId: 'scam.fake' },
    { reasonId: '0', note: 'Sings at night' },
  ]);
});

it('knows a listing by both of its ids', async () => {
  const [listing] = listings(backend.world).of(backend.world.people.named('seller').id);
  const ask = (listingId: string) =>
    backend.ask(ReportListingDocument, { listingId, reasonId: 'stolen', notes: '' }, { as: 'buyer' });
  await ask(String(listing?.id));
  await ask(listing?.listingId ?? '');
  expect(reports(backend.world).all()).toMatchObject([{ kind: 'ITEM', subjectId: listing?.listingId }]);
});
