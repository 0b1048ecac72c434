import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { logout } from './auth';

export enum LocalNewsVotingActions {
  AddDownVote = 'ADD_DOWN_VOTE',
  AddUpVote = 'ADD_UP_VOTE',
  RemoveDownVote = 'REMOVE_DOWN_VOTE',
  RemoveUpVote = 'REMOVE_UP_VOTE',
}

type Vote = { hasUpVoted: boolean; hasDownVoted: boolean };

type LocalNewsState = { votes: Record<string, Vote | undefined> };

const initialState: LocalNewsState = { votes: {} };

const slice = createSlice({
  name: 'local-news',
  reducerPath: 'localNews',
  initialState,
  reducers: {
    updateLocalNewsVoting(
      state,
      { payload }: PayloadAction<{ newsId: string; votingAction: LocalNewsVotingActions }>,
    ) {
      state.votes[payload.newsId] = {
        hasUpVoted: payload.votingAction === LocalNewsVotingActions.AddUpVote,
        hasDownVoted: payload.votingAction === LocalNewsVotingActions.AddDownVote,
      };
    },
  },
  extraReducers: (builder) => builder.addCase(logout, () => initialState),
  selectors: {
    selectLocalNews: (state) => state,
  },
});

export const { updateLocalNewsVoting } = slice.actions;
export const { selectLocalNews } = slice.selectors;
export const localNewsReducer = slice.reducer;
