import { json } from '../../http/respond';
import type { BackendModule } from '../../module';
import { findAddress, findPosition, findZipcode, placeName } from './geocoder';
import { type Place, STATE_NAMES } from './places';
import { predictAddresses } from './predictAddresses';
import { findHouse } from './streets';

export const locationModule: BackendModule = {
  name: 'location',
  routes: [
    { method: 'GET', path: '/geocode', handle: answerPhone },
    { method: 'GET', path: '/maps/api/geocode/json', handle: answerWeb },
    { method: 'GET', path: '/maps/api/place/autocomplete/json', handle: answerAutocomplete },
  ],
};

/** What a phone's own geocoder would say: browsers have none. */
function answerPhone(request: Request) {
  const query = new URL(request.url).searchParams;
  const place = lookUp({
    zipcode: query.get('zipcode'),
    address: query.get('address'),
    position: query.has('lat') ? `${query.get('lat')},${query.get('lon')}` : null,
  });
  if (!place) return json({ message: 'The place is not known' }, 404);
  return json({
    lat: place.latitude,
    lon: place.longitude,
    zipcode: place.zipcode,
    locationName: placeName(place),
    city: place.city ?? '',
    state: place.state,
    adminArea: STATE_NAMES[place.state] ?? place.state,
  });
}

/** The published form of the web service that the app asks when the phone has no answer. */
function answerWeb(request: Request) {
  const query = new URL(request.url).searchParams;
  const place = lookUp({ address: query.get('address'), position: query.get('latlng') });
  if (!place) return json({ status: 'ZERO_RESULTS', results: [] });
  const house = findHouse(query.get('address') ?? '');
  const components = [
    ...(house
      ? [
          { types: ['street_number'], short_name: house.number },
          { types: ['route'], short_name: house.street },
        ]
      : []),
    { types: ['postal_code'], short_name: place.zipcode },
    ...(place.city ? [{ types: ['locality', 'political'], short_name: place.city }] : []),
    { types: ['administrative_area_level_1', 'political'], short_name: place.state },
  ];
  const { latitude: lat, longitude: lng } = place;
  return json({
    status: 'OK',
    results: [{ address_components: components, geometry: { location: { lat, lng } } }],
  });
}

/** The published form of the web service that completes what somebody types. */
function answerAutocomplete(request: Request) {
  const predictions = predictAddresses(new URL(request.url).searchParams.get('input') ?? '');
  return json({
    status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS',
    predictions: predictions.map(([main_text, secondary_text]) => ({
      structured_formatting: { main_text, secondary_text },
    })),
  });
}

interface Question {
  zipcode?: string | null;
  address?: string | null;
  /** "39.78,-89.65" */
  position?: string | null;
}

function lookUp({ zipcode, address, position }: Question): Place | undefined {
  if (zipcode) return findZipcode(zipcode);
  if (address) return findAddress(address);
  const [latitude = Number.NaN, longitude = Number.NaN] = (position ?? '').split(',').map(Number);
  return Number.isFinite(latitude) && Number.isFinite(longitude)
    ? findPosition({ latitude, longitude })
    : undefined;
}
