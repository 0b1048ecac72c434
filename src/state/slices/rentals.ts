import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { logout } from './auth';

/** All texts, as the rental search takes them. */
type RentalsSearchLocation = { latitude: string; longitude: string; locationName: string };

export enum MapFeedViewType {
  LIST = 'list',
  MAP = 'map',
}

type RentalsState = {
  rentalsSearchLocation?: RentalsSearchLocation;
  /** Absent until the person first switches between list and map. */
  feedViewSelected?: MapFeedViewType;
};

const initialState: RentalsState = {};

const slice = createSlice({
  name: 'rentals',
  initialState,
  reducers: {
    setRentalsSearchLocation(state, { payload }: PayloadAction<RentalsSearchLocation>) {
      state.rentalsSearchLocation = payload;
    },
    setRentalsFeedViewSelected(state, { payload }: PayloadAction<MapFeedViewType>) {
      state.feedViewSelected = payload;
    },
  },
  // The place of a rental search is forgotten at log-out: it is nothing for the next person.
  extraReducers: (builder) => builder.addCase(logout, ({ feedViewSelected }) => ({ feedViewSelected })),
  selectors: {
    selectRentalsSearchLocation: (state) => state.rentalsSearchLocation,
    selectRentalsFeedViewSelected: (state) => state.feedViewSelected,
  },
});

export const { setRentalsSearchLocation, setRentalsFeedViewSelected } = slice.actions;
export const { selectRentalsSearchLocation, selectRentalsFeedViewSelected } = slice.selectors;
export const rentalsReducer = slice.reducer;
