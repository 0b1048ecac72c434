import { GetLocalNewsFeedDocument } from '@/graphql/generated/news';
import { TestBackend } from '../../testing/testBackend';
import { findZipcode } from '../location/geocoder';

const backend = new TestBackend();

async function read(zipcode: string) {
  const { latitude, longitude } = findZipcode(zipcode) ?? {};
  const searchParams = [
    { key: 'lat', value: String(latitude) },
    { key: 'lon', value: String(longitude) },
  ];
  const { data } = await backend.ask(GetLocalNewsFeedDocument, { input: { searchParams } });
  return (data?.modularFeed?.looseTiles ?? []).flatMap((tile) =>
    'localNews' in tile ? (tile.localNews ?? []) : [],
  );
}

it('brings the papers of the home town to its neighbours, and to nobody else', async () => {
  expect((await read('62629')).length).toBeGreaterThan(10);
  expect(await read('97204')).toEqual([]);
});

it('has a page for every article', async () => {
  for (const { URL: address, title } of await read('62704')) {
    const response = await backend.send('GET', address ?? '');
    expect(await response.text()).toContain(`<title>${title?.replaceAll('"', '&#34;')}</title>`);
  }
});
