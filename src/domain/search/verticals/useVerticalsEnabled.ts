import { useEffect, useEffectEvent } from 'react';
import { logBrazeEvent } from '@/analytics/braze';
import { selectStatsigId } from '@/state/slices/experimentation';
import { selectVerticalsEnabled, setVerticalsEnabled } from '@/state/slices/navigation';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { BrazeVerticalName, verticals } from './verticals';

type EnabledVerticals = Record<string, boolean>;

const NavigationEventName = { verticalsEnabled: 'verticals_enabled' } as const;

const isSame = (one: EnabledVerticals, other: EnabledVerticals = {}) => {
  const names = Object.keys({ ...one, ...other });
  return names.every((name) => one[name] === other[name]);
};

/** Reports once per person which verticals they are offered, and again when they change. */
export function useVerticalsEnabledTracking(enabled: EnabledVerticals) {
  const dispatch = useAppDispatch();
  const id = useAppSelector(selectStatsigId);
  const reported = useAppSelector(selectVerticalsEnabled);

  const report = useEffectEvent(() => {
    if (!id || (reported[id] && isSame(enabled, reported[id]))) return;
    dispatch(setVerticalsEnabled({ [id]: enabled }));
    logBrazeEvent(NavigationEventName.verticalsEnabled, { verticalsEnabled: enabled });
  });
  useEffect(() => report(), [id, reported]);
}

export function useVerticalsEnabled(entries: { name: string }[]) {
  const brazeNames = verticals
    .filter(({ name }) => entries.some((entry) => entry.name === name))
    .map(({ brazeName }) => brazeName)
    // "For sale" isn't reported: everybody is offered it.
    .filter((name) => name !== BrazeVerticalName.Items);
  useVerticalsEnabledTracking(Object.fromEntries(brazeNames.map((name) => [name, true])));
}
