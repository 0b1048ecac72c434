import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { logout } from './auth';

interface UnfinishedForm {
  /** Owner of the text: another tab of a browser can hold somebody else's session. */
  ownerId?: string;
  values: object;
}

type UnfinishedForms = Partial<Record<string, UnfinishedForm>>;

const initialState: UnfinishedForms = {};

/** Forms that somebody has begun and not sent, by name. */
const slice = createSlice({
  name: 'unfinishedForms',
  initialState,
  reducers: {
    keepForm: (
      state,
      { payload: { name, ...form } }: PayloadAction<UnfinishedForm & { name: string }>,
    ): UnfinishedForms => ({ ...state, [name]: form }),
    forgetForm: (state, { payload: name }: PayloadAction<string>): UnfinishedForms => ({
      ...state,
      [name]: undefined,
    }),
  },
  extraReducers: (builder) => builder.addCase(logout, () => initialState),
  selectors: {
    selectUnfinishedForm: (state, name: string, userId?: string) =>
      state[name]?.ownerId === userId ? state[name]?.values : undefined,
  },
});

export const { keepForm, forgetForm } = slice.actions;
export const { selectUnfinishedForm } = slice.selectors;
export const unfinishedFormsReducer = slice.reducer;
