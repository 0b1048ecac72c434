import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { MINUTE_MS } from '@/config/format/durations';

/** Times and intervals in milliseconds. */
type RealtimeState = {
  lastHeartbeatTime?: number;
  /** Set by the experimentation service. */
  statsigHeartbeatInterval?: number;
  /** A developer's own interval, in force while they want it. */
  localHeartbeatInterval?: number;
  useLocalHeartbeat: boolean;
};

const initialState: RealtimeState = { statsigHeartbeatInterval: MINUTE_MS, useLocalHeartbeat: false };

const slice = createSlice({
  name: 'realtime',
  initialState,
  reducers: {
    setLastHeartbeatTime(state, { payload }: PayloadAction<number>) {
      state.lastHeartbeatTime = payload;
    },
    setStatsigHeartbeatInterval(state, { payload }: PayloadAction<number | undefined>) {
      state.statsigHeartbeatInterval = payload;
    },
    setLocalHeartbeatInterval(state, { payload }: PayloadAction<number | undefined>) {
      state.localHeartbeatInterval = payload;
    },
    toggleUseLocalHeartbeat(state, { payload }: PayloadAction<boolean>) {
      state.useLocalHeartbeat = payload;
    },
  },
  selectors: {
    selectAblyState: (state) => state,
    selectHeartbeatInterval: ({ useLocalHeartbeat, localHeartbeatInterval, statsigHeartbeatInterval }) =>
      (useLocalHeartbeat && localHeartbeatInterval) || statsigHeartbeatInterval,
  },
});

export const {
  setLastHeartbeatTime,
  setStatsigHeartbeatInterval,
  setLocalHeartbeatInterval,
  toggleUseLocalHeartbeat,
} = slice.actions;
export const { selectAblyState, selectHeartbeatInterval } = slice.selectors;
export const realtimeReducer = slice.reducer;
