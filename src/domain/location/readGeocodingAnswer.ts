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

/** Address components: the short name of the first that is of one of these types. */
export type FindComponent = (...types: string[]) => string | undefined;

/** Geocoding answer: the best match. Throws where nothing was found. */
export function readGeocodingAnswer(answer: unknown) {
  const [result] = (answer as GeocodingAnswer).results ?? [];
  if (!result) throw new Error('location not found');
  const { geometry, address_components: components } = result;
  // Component types: only the first says what it is.
  const findComponent: FindComponent = (...types) =>
    components.find(({ types: [type = ''] }) => types.includes(type))?.short_name;
  return { lat: geometry.location.lat, lon: geometry.location.lng, findComponent };
}
