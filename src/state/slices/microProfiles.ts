import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { logout } from './auth';

type MicroProfilesState = { closedMicroProfileIds: string[] };

const initialState: MicroProfilesState = { closedMicroProfileIds: [] };

const slice = createSlice({
  name: 'micro-profiles',
  reducerPath: 'microProfiles',
  initialState,
  reducers: {
    closeMicroProfile(state, { payload }: PayloadAction<string>) {
      state.closedMicroProfileIds.push(payload);
    },
    setClosedMicroProfilesIds: (_state, { payload }: PayloadAction<string[]>) => ({
      closedMicroProfileIds: payload,
    }),
  },
  extraReducers: (builder) => builder.addCase(logout, () => initialState),
  selectors: {
    selectClosedMicroProfileIds: (state) => state.closedMicroProfileIds,
  },
});

export const { closeMicroProfile, setClosedMicroProfilesIds } = slice.actions;
export const { selectClosedMicroProfileIds } = slice.selectors;
export const microProfilesReducer = slice.reducer;
