import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { logout } from './auth';

/** Whose run this is, for people who look into the store. Error reports are told directly (`errorReporting`). */
type InstrumentationState = { userId?: string };

const initialState: InstrumentationState = {};

const slice = createSlice({
  name: 'instrumentation',
  initialState,
  reducers: {
    setInstrumentationUserId(state, { payload }: PayloadAction<string | undefined>) {
      state.userId = payload;
    },
  },
  extraReducers: (builder) => builder.addCase(logout, () => initialState),
});

export const { setInstrumentationUserId } = slice.actions;
export const instrumentationReducer = slice.reducer;
