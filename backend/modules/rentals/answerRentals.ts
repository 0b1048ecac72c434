import { randomUUID } from 'node:crypto';
import {
  DISTANCE_FILTER_NAME,
  MAXIMUM_PRICE,
  MINIMUM_PRICE,
  PRICE_FILTER_NAME,
} from '@/config/searchParameters';
import type { ModularFeedInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { numericRange, selectionList } from '../feed/filterFields';
import { readParameters } from '../feed/readParameters';
import { distanceInMiles, findZipcode } from '../location/geocoder';
import type { Building, Unit } from './building';
import { buildings } from './buildings';
import { describeUnit } from './describeUnit';

const DISTANCES = ['5', '10', '25', '50'];
const USUAL_DISTANCE = '25';
const BEDROOMS = { '0': 'Studio', '1': '1 bedroom', '2': '2 bedrooms', '3': '3 or more' };
const BEDROOMS_FILTER_NAME = 'bedrooms';

/** One tile for each building near the place, the nearest first. No place has more of them than a page holds. */
export function answerRentals({ searchParams }: ModularFeedInput, context: RequestContext) {
  const search = readSearch(readParameters(searchParams));
  const found = buildings
    .map((building) => ({ building, miles: milesTo(building, search), units: findUnits(building, search) }))
    .filter(({ miles }) => miles <= Number(search.distance))
    .sort((a, b) => a.miles - b.miles);
  const sessionId = randomUUID();
  return {
    looseTiles: found.flatMap(({ building, units: [first, ...others] }) =>
      first
        ? {
            __typename: 'ModularFeedTileRental' as const,
            tileId: building.id,
            tileType: 'RENTAL' as const,
            rental: {
              ...describeUnit(first, context),
              additionalUnits: others.map((unit) => describeUnit(unit, context)),
            },
          }
        : [],
    ),
    modules: [],
    filters: describeFilters(search),
    analyticsData: { searchSessionId: sessionId, searchPerformedEventUniqueId: sessionId },
    pageCursor: null,
  };
}

type Search = ReturnType<typeof readSearch>;

function readSearch(parameters: ReadonlyMap<string, string>) {
  const number = (name: string) => {
    const value = Number.parseFloat(parameters.get(name) ?? '');
    return Number.isFinite(value) ? value : undefined;
  };
  const distance = parameters.get(DISTANCE_FILTER_NAME) ?? '';
  return {
    latitude: number('latitude'),
    longitude: number('longitude'),
    distance: DISTANCES.includes(distance) ? distance : USUAL_DISTANCE,
    bedrooms: (parameters.get(BEDROOMS_FILTER_NAME) ?? '').split(',').filter(Boolean),
    minimum: number(MINIMUM_PRICE),
    maximum: number(MAXIMUM_PRICE),
  };
}

function milesTo({ position, zipcode }: Building, { latitude, longitude }: Search) {
  const place = position ? { latitude: position[0], longitude: position[1] } : findZipcode(zipcode);
  if (!place || latitude === undefined || longitude === undefined) return Number.POSITIVE_INFINITY;
  return distanceInMiles({ latitude, longitude }, place);
}

const findUnits = ({ units }: Building, { bedrooms, minimum, maximum }: Search): readonly Unit[] =>
  units.filter(
    ({ state, beds, rent }) =>
      state === undefined &&
      (bedrooms.length === 0 || bedrooms.includes(String(Math.min(beds, 3)))) &&
      // Rents that are told on request lie in no range.
      (minimum === undefined || (rent ?? Number.NEGATIVE_INFINITY) >= minimum) &&
      (maximum === undefined || (rent ?? Number.POSITIVE_INFINITY) <= maximum),
  );

const describeFilters = ({ minimum, maximum, bedrooms, distance }: Search) => [
  numericRange({
    targetName: PRICE_FILTER_NAME,
    title: 'Price',
    shortcut: { shortcutLabel: 'Price', shortcutRank: 1 },
    minimum,
    maximum,
  }),
  selectionList({
    targetName: BEDROOMS_FILTER_NAME,
    type: 'MULTI_SELECTION_LIST',
    title: 'Bedrooms',
    shortcut: { shortcutLabel: 'Bedrooms', shortcutRank: 2 },
    options: Object.entries(BEDROOMS),
    selected: bedrooms,
  }),
  selectionList({
    targetName: DISTANCE_FILTER_NAME,
    type: 'SLIDER',
    title: 'Distance',
    shortcut: { shortcutLabel: 'Distance', shortcutRank: 3 },
    options: DISTANCES.map((miles) => [miles, `${miles} miles`]),
    defaults: [USUAL_DISTANCE],
    selected: [distance],
  }),
];
