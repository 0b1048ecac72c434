import { ErrorOutlined } from '@/kit/core/icons/ErrorOutlined';
import { createLDIcon } from './createLDIcon';

export const LDActionReportCircle = createLDIcon(ErrorOutlined);
