import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { persistRecord } from '../persistence/persistRecord';
import { takeOverItem } from '../persistence/takeOverItem';
import { fastRecordStorage } from '../storage/fastRecordStorage';
import { SELLER_INSIGHTS_SUMMARY_TIMESTAMP } from '../storage/storageKeys';

type Timestamp = string | number;

/** The seller insights that the person saw last: newer ones get a badge. */
type MyListingsState = { sellerInsightsTimestamp?: Timestamp };

const initialState: MyListingsState = {};

const slice = createSlice({
  name: 'myListings',
  initialState,
  reducers: {
    setSellerInsightsTimestamp: (_state, { payload }: PayloadAction<Timestamp>) => ({
      sellerInsightsTimestamp: payload,
    }),
  },
  selectors: {
    selectSellerInsightsTimestamp: (state) => state.sellerInsightsTimestamp,
  },
});

export const { setSellerInsightsTimestamp } = slice.actions;
export const { selectSellerInsightsTimestamp } = slice.selectors;

export const myListingsReducer = persistRecord<MyListingsState>(
  {
    key: 'myListings',
    storage: fastRecordStorage,
    version: 1,
    whitelist: ['sellerInsightsTimestamp'],
    migrate: takeOverItem(SELLER_INSIGHTS_SUMMARY_TIMESTAMP, 'sellerInsightsTimestamp'),
  },
  slice.reducer,
);
