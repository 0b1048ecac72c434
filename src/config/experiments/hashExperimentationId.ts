import { sha256 } from '@/platform/device/random';

/** The hash by which the experiment service knows a person; empty when nobody is signed in. */
export const hashExperimentationUserId = async (userId: string) => userId && sha256(userId);

/** How the experiment service knows a device. */
export const hashExperimentationDeviceId = (deviceId: string) => sha256(deviceId);
