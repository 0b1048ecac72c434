import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { persistRecord } from '../persistence/persistRecord';
import { takeOverItem } from '../persistence/takeOverItem';
import { fastRecordStorage } from '../storage/fastRecordStorage';
import { SELLER_INSIGHTS_SUMMARY_TIMESTAMP } from '../storage/storageKeys';
import { logout } from './auth';

type Timestamp = string | number;

type MyListingsState = {
  /** The seller insights that the person saw last: newer ones get a badge. */
  sellerInsightsTimestamp?: Timestamp;
  /** Whether the person was offered a promotion when their listings last opened. */
  isPromotionOffered: boolean;
};

const initialState: MyListingsState = { isPromotionOffered: false };

const slice = createSlice({
  name: 'myListings',
  initialState,
  reducers: {
    setSellerInsightsTimestamp: (state, { payload }: PayloadAction<Timestamp>) => ({
      ...state,
      sellerInsightsTimestamp: payload,
    }),
    setPromotionOffered: (state, { payload }: PayloadAction<boolean>) => ({
      ...state,
      isPromotionOffered: payload,
    }),
  },
  extraReducers: (builder) => builder.addCase(logout, (state) => ({ ...state, isPromotionOffered: false })),
  selectors: {
    selectSellerInsightsTimestamp: (state) => state.sellerInsightsTimestamp,
    selectPromotionOffered: (state) => state.isPromotionOffered,
  },
});

export const { setPromotionOffered, setSellerInsightsTimestamp } = slice.actions;
export const { selectPromotionOffered, selectSellerInsightsTimestamp } = slice.selectors;

export const myListingsReducer = persistRecord<MyListingsState>(
  {
    key: 'myListings',
    storage: fastRecordStorage,
    version: 1,
    whitelist: ['sellerInsightsTimestamp', 'isPromotionOffered'],
    migrate: takeOverItem(SELLER_INSIGHTS_SUMMARY_TIMESTAMP, 'sellerInsightsTimestamp'),
  },
  slice.reducer,
);
