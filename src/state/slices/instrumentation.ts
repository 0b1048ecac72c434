import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { logout } from './auth';

/** What error reports and traces carry. Not kept: a report must not name the last run's screen or user. */
type InstrumentationState = {
  userId?: string;
  tags: Record<string, string | number | boolean | undefined>;
  attributes: Record<string, string | number | boolean | undefined>;
};

const initialState: InstrumentationState = { tags: {}, attributes: {} };

const slice = createSlice({
  name: 'instrumentation',
  initialState,
  reducers: {
    setInstrumentationUserId(state, { payload }: PayloadAction<string | undefined>) {
      state.userId = payload;
    },
    setInstrumentationTags(state, { payload }: PayloadAction<InstrumentationState['tags']>) {
      Object.assign(state.tags, payload);
    },
    setInstrumentationAttributes(state, { payload }: PayloadAction<InstrumentationState['attributes']>) {
      Object.assign(state.attributes, payload);
    },
  },
  extraReducers: (builder) => builder.addCase(logout, ({ attributes }) => ({ ...initialState, attributes })),
  selectors: {
    selectInstrumentation: (state) => state,
  },
});

export const { setInstrumentationUserId, setInstrumentationTags, setInstrumentationAttributes } =
  slice.actions;
export const { selectInstrumentation } = slice.selectors;
export const instrumentationReducer = slice.reducer;
