import { sha256 } from '@/platform/random';

/** How the experiment service knows a person. Nobody has no such name. */
export const hashExperimentationUserId = async (userId: string) => userId && sha256(userId);

/** How the experiment service knows a device. */
export const hashExperimentationDeviceId = (deviceId: string) => sha256(deviceId);
