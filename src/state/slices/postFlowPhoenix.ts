import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type PostFlowPhoenixState = {
  /** Whether the person posts with the assistant; absent until it was decided. */
  enabled?: boolean;
  /** Whether they have accepted the invitation to the assistant. */
  isOnboarded?: boolean;
};

const initialState: PostFlowPhoenixState = {};

const slice = createSlice({
  name: 'postflow-phoenix',
  reducerPath: 'postFlowPhoenix',
  initialState,
  reducers: {
    toggleEnabled: (state, { payload }: PayloadAction<boolean>) => ({ ...state, enabled: payload }),
    setOnboarded: (state) => ({ ...state, isOnboarded: true }),
  },
  selectors: {
    selectPostflowPhoenixEnabled: (state) => state.enabled,
    selectIsPostflowPhoenixOnboarded: (state) => state.isOnboarded ?? false,
  },
});

export const { toggleEnabled, setOnboarded } = slice.actions;
export const { selectPostflowPhoenixEnabled, selectIsPostflowPhoenixOnboarded } = slice.selectors;
export const postFlowPhoenixReducer = slice.reducer;
