import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { randomUUID } from '@/platform/device/random';

export const eventProviders = ['Firebase', 'AppsFlyer', 'Braze', 'Live events'] as const;

type EventProvider = (typeof eventProviders)[number];

export type LoggedEvent = {
  id: string;
  name: string;
  provider: EventProvider;
  screen?: string;
  timestamp: string;
  params: { key: string; value: string }[];
};

type TrackedEvent = {
  name: string;
  provider: EventProvider;
  params?: Record<string, unknown>;
  /** The screen on which the event arose, where its parameters don't name one. */
  screen?: string;
};

/** What the developer menu shows of the analytics events sent, newest first. */
type AnalyticsState = { events: LoggedEvent[] };

const initialState: AnalyticsState = { events: [] };

const MOST_EVENTS = 500;

const asText = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : String(value));

const slice = createSlice({
  name: 'analytics',
  initialState,
  reducers: {
    trackEvent: {
      prepare: ({ name, provider, params = {}, screen }: TrackedEvent) => ({
        payload: {
          id: randomUUID(),
          name,
          provider,
          screen: typeof params.screen_name === 'string' ? params.screen_name : screen,
          timestamp: new Date().toLocaleTimeString(),
          params: Object.entries(params).map(([key, value]) => ({ key, value: asText(value) })),
        },
      }),
      reducer: (state, { payload }: PayloadAction<LoggedEvent>) => ({
        events: [payload, ...state.events.slice(0, MOST_EVENTS - 1)],
      }),
    },
    clearEvents: () => initialState,
  },
  selectors: {
    selectEvents: (state) => state.events,
  },
});

export const { trackEvent, clearEvents } = slice.actions;
export const { selectEvents } = slice.selectors;
export const analyticsReducer = slice.reducer;
