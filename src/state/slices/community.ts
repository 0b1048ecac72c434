import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { logout } from './auth';

type CommunityState = {
  /** Posts that the user removed or hid. */
  removedPosts: string[];
  /** Questions that the user has answered. */
  addressedPosts: string[];
};

type Post = PayloadAction<{ communityPostId: string }>;

const initialState: CommunityState = { removedPosts: [], addressedPosts: [] };

const slice = createSlice({
  name: 'community',
  initialState,
  reducers: {
    appendRemovedPost(state, { payload }: Post) {
      state.removedPosts.push(payload.communityPostId);
    },
    appendAddressedPost(state, { payload }: Post) {
      state.addressedPosts.push(payload.communityPostId);
    },
  },
  extraReducers: (builder) => builder.addCase(logout, () => initialState),
  selectors: {
    selectRemovedCommunityPosts: (state) => state.removedPosts,
    selectAddressedCommunityPosts: (state) => state.addressedPosts,
  },
});

export const { appendRemovedPost, appendAddressedPost } = slice.actions;
export const { selectRemovedCommunityPosts, selectAddressedCommunityPosts } = slice.selectors;
export const communityReducer = slice.reducer;
