import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { logout } from './auth';

/** A shop in which a coupon can be used. */
interface CouponLocation {
  id: string;
  latitude: number | null;
  longitude: number | null;
  formattedAddress: string | null;
  street: string | null;
  city: string | null;
  state: string | null;
  zipCode: string | null;
  phone: string | null;
}

interface CouponsState {
  /** The shop that the open coupon is shown for. */
  selectedLocation?: CouponLocation;
  /** The one that is ticked in the list, but not saved yet. */
  tmpLocation?: CouponLocation;
}

const initialState: CouponsState = {};

const slice = createSlice({
  name: 'coupons',
  initialState,
  reducers: {
    setSelectedLocation: (state, { payload }: PayloadAction<CouponLocation | undefined>) => {
      state.selectedLocation = payload;
    },
    setTmpLocation: (state, { payload }: PayloadAction<CouponLocation | undefined>) => {
      state.tmpLocation = payload;
    },
  },
  extraReducers: (builder) => builder.addCase(logout, () => initialState),
  selectors: {
    selectSelectedLocation: (state) => state.selectedLocation,
    selectTmpLocation: (state) => state.tmpLocation,
  },
});

export const { setSelectedLocation, setTmpLocation } = slice.actions;
export const { selectSelectedLocation, selectTmpLocation } = slice.selectors;
export const couponsReducer = slice.reducer;
