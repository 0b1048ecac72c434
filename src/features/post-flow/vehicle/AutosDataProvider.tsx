import { useApolloClient } from '@apollo/client/react';
import { createContext, type PropsWithChildren, useContext, useRef, useState } from 'react';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { AUTOS_YEAR_MAKE_MODEL_QUERY, type GetAutosYearMakeModelQuery } from '@/graphql/generated/autos';
import { LDStorageController } from '@/state/storage/LDStorageController';
import { CACHED_VEHICLE_INFO_KEY } from '@/state/storage/storageKeys';

type VehicleYears = NonNullable<NonNullable<GetAutosYearMakeModelQuery['vehicles']>['vehicleYears']>;

interface StoredCatalogue {
  vehicleYears?: VehicleYears;
  syncToken?: string;
  lastSyncTimeStamp?: number;
}

interface YearMakeModel {
  year?: string;
  make?: string;
  model?: string;
}

const FRESH_FOR = 12 * 3_600_000;
const catalogue = LDStorageController<StoredCatalogue>(CACHED_VEHICLE_INFO_KEY);

const findMakes = (years: VehicleYears, year?: string) =>
  years.find(({ name }) => name === year)?.vehicleMakes ?? [];
const findModels = (years: VehicleYears, year?: string, make?: string) =>
  findMakes(years, year).find(({ name }) => name === make)?.vehicleModels ?? [];

function useCatalogue() {
  const client = useApolloClient();
  const [vehicleYears, setVehicleYears] = useState<VehicleYears>([]);
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState<unknown>();
  const running = useRef<Promise<VehicleYears>>(undefined);

  /** The stored catalogue is good for half a day; then the server says whether it has changed. */
  async function load(): Promise<VehicleYears> {
    let years: VehicleYears = [];
    try {
      // A record that can't be read, as phones refuse large ones, is asked for anew.
      const stored = await catalogue.getItem().catch(() => undefined);
      years = stored?.vehicleYears ?? [];
      const age = Date.now() - (stored?.lastSyncTimeStamp ?? 0);
      if (years.length && age <= FRESH_FOR) return years;
      setError(undefined);
      setLoading(true);
      const { data } = await client.query({
        query: AUTOS_YEAR_MAKE_MODEL_QUERY,
        variables: { syncToken: years.length ? stored?.syncToken : undefined },
        fetchPolicy: 'no-cache',
      });
      const { noChange, syncToken, vehicleYears: fresh } = data?.vehicles ?? {};
      if (!noChange && fresh) {
        years = fresh;
        const record = {
          vehicleYears: fresh,
          syncToken: syncToken ?? undefined,
          lastSyncTimeStamp: Date.now(),
        };
        catalogue.setItem(record).catch(() => undefined);
      }
    } catch (failure) {
      LdAnalyticsDebug.logAutosYmmQueryError(failure);
      setError(failure);
    }
    return years;
  }

  async function fetchAutosDataIfNeeded() {
    if (vehicleYears.length) return vehicleYears;
    running.current ??= load().finally(() => {
      running.current = undefined;
      setLoading(false);
    });
    const years = await running.current;
    setVehicleYears(years);
    return years;
  }

  return {
    loading,
    error,
    vehicleYears,
    fetchAutosDataIfNeeded,
    getVehicleMakesForYear: (year?: string) => findMakes(vehicleYears, year),
    getVehicleModelsForYearAndMake: (year?: string, make?: string) => findModels(vehicleYears, year, make),
    isYearMakeModelValid: async ({ year, make, model }: YearMakeModel) =>
      Boolean(year && make && model) &&
      findModels(await fetchAutosDataIfNeeded(), year, make).some(({ name }) => name === model),
  };
}

const AutosDataContext = createContext<ReturnType<typeof useCatalogue> | undefined>(undefined);

/** The vehicles that have been on sale, by year, make and model. */
export const AutosDataProvider = ({ children }: PropsWithChildren) => (
  <AutosDataContext value={useCatalogue()}>{children}</AutosDataContext>
);

export function useAutosData() {
  const data = useContext(AutosDataContext);
  if (!data) throw new Error('useAutosData needs an AutosDataProvider above it');
  return data;
}
