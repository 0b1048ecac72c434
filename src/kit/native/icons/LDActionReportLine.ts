import { ReportFlagOutlined } from '@/kit/core/icons/ReportFlagOutlined';
import { createLDIcon } from './createLDIcon';

export const LDActionReportLine = createLDIcon(ReportFlagOutlined);
