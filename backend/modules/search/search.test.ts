import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { GetSearchSuggestionsDocument } from '@/graphql/generated/search';
import {
  CreateSearchAlertDocument,
  DeleteSearchAlertByIdDocument,
  GetSearchAlertsDocument,
} from '@/graphql/generated/search-alerts';
import { TestBackend } from '../../testing/testBackend';

const backend = new TestBackend();
beforeEach(() => backend.reset());

async function suggest(prefix: string, deliveryParam?: string) {
  const { data } = await backend.ask(GetSearchSuggestionsDocument, { prefix, deliveryParam });
  return data?.suggestions?.suggestions ?? [];
}

it.each([
  ['guit', ['guitar amplifier', 'electric guitar']],
  ['gutar', ['guitar amplifier', 'electric guitar']],
  ['couch', ['mid century sofa']],
  ['xyzzy', []],
  ['  ', []],
])('completes "%s"', async (typed, labels) => {
  expect((await suggest(typed)).map(({ label }) => label)).toEqual(labels);
});

it('suggests what can be delivered, with a path that keeps the choice', async () => {
  expect(await suggest('sofa', 'shipping')).toEqual([]);
  const [first] = await suggest('skill', 'shipping');
  expect(first).toMatchObject({ type: 'search', actionPath: 'search?q=cast+iron+skillet&delivery=shipping' });
});

describe('a search alert', () => {
  const alertOf = async (as: string, q: string) => {
    const searchParams = [{ key: 'q', value: q }];
    const { data } = await backend.ask(GetModularFeedDocument, { input: { searchParams } }, { as });
    return data?.modularFeed?.searchAlert;
  };
  const create = (as: string, value: string) =>
    backend.ask(CreateSearchAlertDocument, { searchParams: [{ key: 'q', value }] }, { as });

  it('belongs to one search of one person', async () => {
    const alertId = (await create('buyer', 'bicycle')).data?.createSearchAlert ?? '';
    expect(await alertOf('buyer', 'bicycle')).toEqual({ alertId, alertCount: 1 });
    expect(await alertOf('buyer', 'bycicle')).toEqual({ alertId, alertCount: 1 });
    expect(await alertOf('buyer', 'lamp')).toEqual({ alertId: null, alertCount: 1 });
    expect(await alertOf('buyer2', 'bicycle')).toEqual({ alertId: null, alertCount: 0 });

    await backend.ask(DeleteSearchAlertByIdDocument, { id: alertId }, { as: 'buyer2' });
    const { data } = await backend.ask(GetSearchAlertsDocument, undefined, { as: 'buyer' });
    expect(data?.searchAlerts?.alerts).toMatchObject([{ alertId, query: 'bicycle' }]);
    await backend.ask(DeleteSearchAlertByIdDocument, { id: alertId }, { as: 'buyer' });
    expect(await alertOf('buyer', 'bicycle')).toEqual({ alertId: null, alertCount: 0 });
  });

  it('is refused with the titles that the app knows', async () => {
    const titleOf = ({ errors }: Awaited<ReturnType<typeof create>>) => JSON.stringify(errors);
    await create('buyer', 'lamp');
    expect(titleOf(await create('buyer', 'lamp'))).toContain('"Alert already exists"');
    for (let count = 1; count < 20; count++) await create('buyer', `thing ${count}`);
    expect(titleOf(await create('buyer', 'too much'))).toContain('"Search alert limit exceeded"');
  });
});
