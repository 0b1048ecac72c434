import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** A message of the marketing service, shown as a card at the placement that it names. */
export type ContentCard = {
  id: string;
  type: string;
  title?: string;
  domain?: string;
  url?: string;
  image?: string;
  /** In seconds since the epoch. */
  created: number;
  extras: Record<string, string>;
  isControl?: boolean;
};

type BrowseState = { contentCards: Record<string, ContentCard[]> };

const initialState: BrowseState = { contentCards: {} };

const slice = createSlice({
  name: 'browse',
  initialState,
  reducers: {
    setContentCards: (_state, { payload }: PayloadAction<BrowseState['contentCards']>) => ({
      contentCards: payload,
    }),
  },
  selectors: {
    selectContentCards: (state, placement: string) => state.contentCards[placement],
  },
});

export const { setContentCards } = slice.actions;
export const { selectContentCards } = slice.selectors;
export const browseReducer = slice.reducer;

type StateWithCards = { browse: BrowseState };

/** For `useAppSelector`: the cards of a placement, absent when there are none. */
export const useContentCardsSelector = (placement: string) => (state: StateWithCards) =>
  selectContentCards(state, placement);

export const useContentCardsLengthSelector = (placement: string) => (state: StateWithCards) =>
  selectContentCards(state, placement)?.length;
