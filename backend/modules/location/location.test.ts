import { TestBackend } from '../../testing/testBackend';

const backend = new TestBackend();

const ask = async (path: string) => {
  const response = await backend.send('GET', path);
  return response.ok ? response.json() : response.status;
};

it.each([
  ['zipcode=62563', { locationName: 'Rochester, IL', adminArea: 'Illinois' }],
  ['zipcode=90210', { locationName: 'Beverly Hills, CA', zipcode: '90210' }],
  ['zipcode=07030', { locationName: '', state: 'NJ', adminArea: 'New Jersey' }],
  ['zipcode=99999', 404],
  ['lat=39.8&lon=-89.65', { zipcode: '62701', city: 'Springfield' }],
  ['lat=34.07&lon=-118.4', { city: 'Beverly Hills' }],
  ['lat=52.5&lon=13.4', 404],
  ['address=500 E Monroe St, Springfield, IL 62701', { zipcode: '62701' }],
  ['address=kansas city missouri', { zipcode: '64106' }],
  ['address=12 Nowhere Lane', 404],
  ['zipcode=82190', { locationName: '', state: 'WY', adminArea: 'Wyoming' }],
])('a phone asking for "%s" hears where that is', async (query, expected) => {
  const answer = await ask(`/geocode?${query}`);
  if (typeof expected === 'number') expect(answer).toBe(expected);
  else expect(answer).toMatchObject(expected);
});

it('plays the web service, which names no town where there is none', async () => {
  const componentsOf = async (address: string) => {
    const { results } = await ask(`/maps/api/geocode/json?region=us&address=${address}`);
    return results[0]?.address_components.map((one: { types: string[] }) => one.types[0]);
  };
  expect(await componentsOf('62704,USA')).toEqual(['postal_code', 'locality', 'administrative_area_level_1']);
  expect(await componentsOf('82190,USA')).toEqual(['postal_code', 'administrative_area_level_1']);
  expect(await componentsOf('00000,USA')).toBeUndefined();
});
