import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { persistRecord } from '../persistence/persistRecord';
import { fastRecordStorage } from '../storage/fastRecordStorage';

/** One bucket of a distribution and how much fell into it. */
export type AnnotatedData = { title: string; suffix?: string; rank?: number; value: number };

export type DataDistribution = { counts: Record<string, AnnotatedData>; total: number };

/** What the feed on screen reports about how it was made. */
export type FocusedFeedData = {
  feedTileListingIds: string[];
  promotedListingIds: string[];
  shippingListingIds: string[];
  tileTypes?: DataDistribution;
  shippingFlags?: DataDistribution;
  locationNames?: DataDistribution;
  prices?: DataDistribution;
  affinities?: DataDistribution;
  attributesToRender: Record<string, boolean>;
  renderableTileAttributes: Record<string, Record<string, string>>;
  searchSessionId?: string;
  lastViewedListingIds: string[];
  rankingStats: readonly { key?: string | null; value?: string | null }[];
  modules: readonly { moduleId: string; title?: string | null; moduleType?: string | null }[];
};

type Maybe<Value> = Value | null | undefined;

/** A listing that developers have loaded in full, as far as something is made of it. */
export type LoadedListingEntry = {
  isPromoted: boolean;
  shippingLabeled: boolean;
  listing: {
    ownerId?: Maybe<string | number>;
    owner?: Maybe<{ profile?: Maybe<{ name?: Maybe<string> }> }>;
    postDate?: Maybe<string>;
    listingCategory?: Maybe<{ categoryV2?: Maybe<{ name?: Maybe<string> }> }>;
    locationDetails?: Maybe<{ latitude?: Maybe<string | number>; longitude?: Maybe<string | number> }>;
  };
};

type FeedDebugState = FocusedFeedData & {
  shouldFetchDebugInformation: boolean;
  tileOverlayEnabled: boolean;
  numberOfPagesFetched: number;
  loadedListingData: Record<string, LoadedListingEntry>;
  selectedUserId?: string;
};

/** Its place in the feed, which every tile has without the server's help. */
export const FEED_INDEX_ATTRIBUTE = 'Feed index';
export const INITIAL_ATTRIBUTES_TO_RENDER: Readonly<Record<string, boolean>> = {
  [FEED_INDEX_ATTRIBUTE]: true,
};

const initialState: FeedDebugState = {
  shouldFetchDebugInformation: false,
  tileOverlayEnabled: false,
  numberOfPagesFetched: 0,
  loadedListingData: {},
  feedTileListingIds: [],
  promotedListingIds: [],
  shippingListingIds: [],
  attributesToRender: INITIAL_ATTRIBUTES_TO_RENDER,
  renderableTileAttributes: {},
  lastViewedListingIds: [],
  rankingStats: [],
  modules: [],
};

const slice = createSlice({
  name: 'feedDebug',
  initialState,
  reducers: {
    setShouldFetchFeedDebugInformation: (state, { payload }: PayloadAction<boolean>) => ({
      ...state,
      shouldFetchDebugInformation: payload,
    }),
    setFeedDebugTileOverlayEnabled: (state, { payload }: PayloadAction<boolean>) => ({
      ...state,
      tileOverlayEnabled: payload,
    }),
    setFocusedFeedData: (state, { payload }: PayloadAction<FocusedFeedData>) => ({
      ...state,
      ...payload,
      // The developer's choice of attributes stays, though every page reports them again.
      attributesToRender: Object.fromEntries(
        Object.entries(payload.attributesToRender).map(([name, isShown]) => [
          name,
          state.attributesToRender[name] ?? isShown,
        ]),
      ),
    }),
    setNumberOfPagesFetched: (state, { payload }: PayloadAction<number>) => ({
      ...state,
      numberOfPagesFetched: payload,
    }),
    setLoadedListingData: (state, { payload }: PayloadAction<FeedDebugState['loadedListingData']>) => ({
      ...state,
      loadedListingData: payload,
    }),
    setSelectedUserId: (state, { payload }: PayloadAction<string | undefined>) => ({
      ...state,
      selectedUserId: payload,
    }),
    setAttributesToRender: (state, { payload }: PayloadAction<Record<string, boolean>>) => ({
      ...state,
      attributesToRender: payload,
    }),
  },
  selectors: {
    selectShouldFetchFeedDebugInformation: (state) => state.shouldFetchDebugInformation,
    selectFeedDebugTileOverlayEnabled: (state) => state.tileOverlayEnabled,
    selectFeedTileListingIds: (state) => state.feedTileListingIds,
    selectPromotedListingIds: (state) => state.promotedListingIds,
    selectShippingListingIds: (state) => state.shippingListingIds,
    selectShippingFlags: (state) => state.shippingFlags,
    selectSearchSessionId: (state) => state.searchSessionId,
    selectTileTypes: (state) => state.tileTypes,
    selectRankingStats: (state) => state.rankingStats,
    selectModules: (state) => state.modules,
    selectPrices: (state) => state.prices,
    selectAffinities: (state) => state.affinities,
    selectLocationNames: (state) => state.locationNames,
    selectNumberOfPagesFetched: (state) => state.numberOfPagesFetched,
    selectLastViewedListingIds: (state) => state.lastViewedListingIds,
    selectLoadedListingData: (state) => state.loadedListingData,
    selectSelectedUserId: (state) => state.selectedUserId,
    selectAttributesToRender: (state) => state.attributesToRender,
    selectRenderableTileAttributes: (state) => state.renderableTileAttributes,
  },
});

export const {
  setShouldFetchFeedDebugInformation,
  setFeedDebugTileOverlayEnabled,
  setFocusedFeedData,
  setNumberOfPagesFetched,
  setLoadedListingData,
  setSelectedUserId,
  setAttributesToRender,
} = slice.actions;

export const {
  selectShouldFetchFeedDebugInformation,
  selectFeedDebugTileOverlayEnabled,
  selectFeedTileListingIds,
  selectPromotedListingIds,
  selectShippingListingIds,
  selectShippingFlags,
  selectSearchSessionId,
  selectTileTypes,
  selectRankingStats,
  selectModules,
  selectPrices,
  selectAffinities,
  selectLocationNames,
  selectNumberOfPagesFetched,
  selectLastViewedListingIds,
  selectLoadedListingData,
  selectSelectedUserId,
  selectAttributesToRender,
  selectRenderableTileAttributes,
} = slice.selectors;

export const feedDebugReducer = persistRecord<FeedDebugState>(
  {
    key: 'feedDebug',
    storage: fastRecordStorage,
    version: 1,
    whitelist: ['shouldFetchDebugInformation', 'tileOverlayEnabled'],
  },
  slice.reducer,
);
