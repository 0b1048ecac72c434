import { sha256 } from '@/platform/device/random';

/** An id that tells the same person apart from others, but not who it is. */
export const createPPIDHash = (deviceId: string, userId: string | undefined) =>
  sha256(userId ? `user:${userId}` : `device:${deviceId}`);
