import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import { DAY_MS } from '@/config/format/durations';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { useRegisterPushTokenMutation } from '@/graphql/generated/notifications';
import { useQueuedRun } from '@/kit/core/hooks/useQueuedRun';
import { useAppState } from '@/platform/device/appState';
import { pushNotifications } from '@/platform/other-apps/pushNotifications';
import { asyncStore } from '@/platform/storage/asyncStore';
import { selectSessionUserId } from '@/state/session/sessionUserId';
import { type RootState, useAppSelector } from '@/state/store';

/** The time of the last registration goes with the session: the server then forgets the phone, too. */
const getLastRegisteredAtKey = (userId: string, token: string) => `${userId}:LAST_REGISTERED_AT:${token}`;

/** Tells the server once a day where the signed-in person can be notified. */
export function usePushRegistration() {
  const store = useStore<RootState>();
  const userId = useAppSelector(selectSessionUserId);
  const isActive = useAppState() === 'active';
  const [sendToken] = useRegisterPushTokenMutation();
  const latestToken = useRef<string>(undefined);

  const registerPushToken = useQueuedRun(async () => {
    const getUserId = () => selectSessionUserId(store.getState());
    const user = getUserId();
    if (!user) return;
    const pushToken = latestToken.current ?? (await pushNotifications.getToken());
    if (!pushToken) return;
    const key = getLastRegisteredAtKey(user, pushToken);
    const registeredAt = Number(await asyncStore.getItem(key));
    if (Date.now() - registeredAt < DAY_MS) return;
    const sandboxApns = await pushNotifications.isSandbox();
    // Another user who has signed in meanwhile is registered by the next run.
    if (getUserId() !== user) return;
    await sendToken({ variables: { pushToken, sandboxApns } });
    if (getUserId() === user) await asyncStore.setItem(key, String(Date.now()));
  });
  const register = useEffectEvent(() => {
    registerPushToken().catch((error) => LdAnalyticsDebug.logError(error, 'Push registration'));
  });

  useEffect(() => {
    if (userId && isActive) register();
  }, [userId, isActive]);

  useEffect(
    () =>
      pushNotifications.onToken((token) => {
        // The push token is taken from the event: asking for it here would cause the next event, without end.
        latestToken.current = token;
        register();
      }),
    [],
  );
}
