interface AddressComponent {
  types: string[];
  short_name: string;
}

interface GeocodingAnswer {
  results?: {
    geometry: { location: { lat: number; lng: number } };
    address_components: AddressComponent[];
  }[];
}

/** The short name of the first part of the address that is of one of these types. */
export type FindComponent = (...types: string[]) => string | undefined;

/** The best match of the web geocoder. Throws where it has found nothing. */
export function readGeocodingAnswer(answer: unknown) {
  const [result] = (answer as GeocodingAnswer).results ?? [];
  if (!result) throw new Error('location not found');
  const { geometry, address_components: components } = result;
  // Only the first of a component's types says what it is.
  const findComponent: FindComponent = (...types) =>
    components.find(({ types: [type = ''] }) => types.includes(type))?.short_name;
  return { lat: geometry.location.lat, lon: geometry.location.lng, findComponent };
}
