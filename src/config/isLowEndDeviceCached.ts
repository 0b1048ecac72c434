import { device } from '@/platform/device';
import { OS } from '@/platform/os';

/** Phones of three gigabytes report a little less. */
const LEAST_MEMORY = 3_221_223_823;

/** Lists draw less ahead on such phones. */
export const isLowEndDeviceCached = OS === 'android' && device.totalMemory() < LEAST_MEMORY;
