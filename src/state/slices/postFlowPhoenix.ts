import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Whether the person posts with the assistant; absent until it was decided. */
type PostFlowPhoenixState = { enabled?: boolean };

const initialState: PostFlowPhoenixState = {};

const slice = createSlice({
  name: 'postflow-phoenix',
  reducerPath: 'postFlowPhoenix',
  initialState,
  reducers: {
    toggleEnabled: (_state, { payload }: PayloadAction<boolean>) => ({ enabled: payload }),
  },
  selectors: {
    selectPostflowPhoenixEnabled: (state) => state.enabled,
  },
});

export const { toggleEnabled } = slice.actions;
export const { selectPostflowPhoenixEnabled } = slice.selectors;
export const postFlowPhoenixReducer = slice.reducer;
