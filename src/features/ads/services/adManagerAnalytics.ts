import { logEvent } from '@/analytics/logEvent';
import type { LiveRampConfigs } from '@/domain/ads/manager/liveRampVar';

export const LDGoogleAdManagerEventName = {
  AdManagerConfigured: 'ldgadmanager_configured',
  AdManagerConfigurationFailed: 'ldgadmanager_configuration_failed',
} as const;

export const trackAdManagerConfigured = (
  { att, shouldConfigure, doNotSell, email, enabled }: LiveRampConfigs,
  initialized: boolean,
  timeout?: number,
) =>
  logEvent(LDGoogleAdManagerEventName.AdManagerConfigured, {
    liveramp_att: att,
    liveramp_configured: shouldConfigure,
    liveramp_do_not_sell: doNotSell,
    liveramp_email: Boolean(email),
    liveramp_enabled: enabled,
    liveramp_nimbus_initialized: initialized,
    timeout,
  });

export const trackAdManagerConfigurationFailed = (message: string) =>
  logEvent(LDGoogleAdManagerEventName.AdManagerConfigurationFailed, { error_message: message });
