import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { logout } from './auth';

/** The values of the service form, which belongs to a floor above. */
export type ServicePostDraft = Record<string, unknown>;

type ServicePostingState = {
  servicePostDraft?: ServicePostDraft;
  /** Owner of the draft: another tab of a browser can hold somebody else's session. */
  ownerId?: string;
  hasDraftStarted: boolean;
};

const initialState: ServicePostingState = { hasDraftStarted: false };

const slice = createSlice({
  name: 'service-posting',
  reducerPath: 'servicePosting',
  initialState,
  reducers: {
    /** Uploaded photos may be gone by the time the draft is taken up again, so it keeps none. */
    setServicePostDraft: {
      prepare: (payload: ServicePostDraft | undefined, ownerId?: string) => ({ payload, meta: { ownerId } }),
      reducer: (
        state,
        { payload, meta }: PayloadAction<ServicePostDraft | undefined, string, { ownerId?: string }>,
      ) => ({
        ...state,
        ...meta,
        servicePostDraft: payload && { ...payload, servicePhotoId: undefined, profilePhoto: undefined },
      }),
    },
    setHasDraftStarted: (state, { payload }: PayloadAction<boolean>) => ({
      ...state,
      hasDraftStarted: payload,
    }),
  },
  extraReducers: (builder) => builder.addCase(logout, () => initialState),
  selectors: {
    selectServicePostDraft: ({ servicePostDraft, ownerId }, userId?: string) =>
      !ownerId || ownerId === userId ? servicePostDraft : undefined,
    selectHasDraftStarted: (state) => state.hasDraftStarted,
  },
});

export const { setServicePostDraft, setHasDraftStarted } = slice.actions;
export const { selectServicePostDraft, selectHasDraftStarted } = slice.selectors;
export const servicePostingReducer = slice.reducer;
