import { InfoOutlined } from '@/kit/core/icons/InfoOutlined';
import { createLDIcon } from './createLDIcon';

export const LDAlertInfoLine = createLDIcon(InfoOutlined);
