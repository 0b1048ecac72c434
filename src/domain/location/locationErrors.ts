import { translate } from '@/config/texts/translate';
import { DEFAULT_SOMETHING_WENT_WRONG, type LDException } from '@/data/errors/LDException';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { OS } from '@/platform/device/os';
import { PositionError, type PositionErrorCode, positionErrorCodes } from '@/platform/place/PositionError';
import { promptToSwitchLocationOn } from '@/platform/place/position';
import { locationMessages } from './location.messages';

/** Why a place couldn't be found out. */
export const LDLocationAcquisitionErrorReason = {
  PermissionDenied: 'PermissionDenied',
  LocationUnavailable: 'LocationUnavailable',
  NetworkTimeout: 'NetworkTimeout',
  Other: 'Other',
} as const;

export type LDLocationAcquisitionErrorReason = keyof typeof LDLocationAcquisitionErrorReason;

/** Every location service reports its failures like this. */
export type LocationErrorCallback = (error: LDException, reason: LDLocationAcquisitionErrorReason) => void;

const reasons: Record<PositionErrorCode, LDLocationAcquisitionErrorReason> = {
  [positionErrorCodes.PERMISSION_DENIED]: 'PermissionDenied',
  [positionErrorCodes.POSITION_UNAVAILABLE]: 'LocationUnavailable',
  [positionErrorCodes.TIMEOUT]: 'NetworkTimeout',
};

const logNames: Record<PositionErrorCode, string> = {
  [positionErrorCodes.PERMISSION_DENIED]: 'Location Error: Access is denied!',
  [positionErrorCodes.POSITION_UNAVAILABLE]: 'Location Error: Position is unavailable!',
  [positionErrorCodes.TIMEOUT]: 'Location Error: Timeout reached!',
};

export const logLocationAcquisitionError = ({ code, message }: PositionError): void =>
  LdAnalyticsDebug.logLocationError({ name: logNames[code] ?? 'Location Error', message });

type LocationFailure = Pick<LDException, 'message'>;

/**
 * Tells a caller that a location service has failed. On Android somebody whose phone has its location switched off
 * is asked to switch it on, and the service then tries again.
 */
export function handleLocationError(
  error: LocationFailure,
  onError: LocationErrorCallback,
  onRetry?: () => void,
): void {
  const reason = error instanceof PositionError ? (reasons[error.code] ?? 'Other') : 'Other';
  const fail = () =>
    onError(
      {
        ...DEFAULT_SOMETHING_WENT_WRONG,
        title: translate(locationMessages.errorTitle),
        message: error.message,
      },
      reason,
    );
  if (OS !== 'android' || reason !== 'LocationUnavailable') fail();
  else promptToSwitchLocationOn().then(onRetry ?? fail, fail);
}
