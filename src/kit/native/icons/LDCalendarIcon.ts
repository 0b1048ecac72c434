import { CalendarOutlined } from '@/kit/core/icons/CalendarOutlined';
import { createLDIcon } from './createLDIcon';

export const LDCalendarIcon = createLDIcon(CalendarOutlined);
