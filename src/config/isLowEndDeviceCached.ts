import { device } from '@/platform/device/device';
import { OS } from '@/platform/device/os';

/** Three gigabytes of memory, of which phones report a little less. */
const LEAST_MEMORY = 3_221_223_823;

/** Low-end phones, on which lists draw less ahead. */
export const isLowEndDeviceCached = OS === 'android' && device.totalMemory() < LEAST_MEMORY;
