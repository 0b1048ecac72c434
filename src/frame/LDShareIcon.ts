import { LDShareAnd } from '@/kit/native/icons/LDShareAnd';
import { LDShareLine } from '@/kit/native/icons/LDShareLine';
import { OS } from '@/platform/device/os';

/** The share icon that people know from their phone. */
export const LDShareIcon = { android: LDShareAnd, ios: LDShareLine }[OS];
