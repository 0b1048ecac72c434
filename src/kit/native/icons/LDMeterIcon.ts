import { MeterOutlined } from '@/kit/core/icons/MeterOutlined';
import { createLDIcon } from './createLDIcon';

export const LDMeterIcon = createLDIcon(MeterOutlined);
