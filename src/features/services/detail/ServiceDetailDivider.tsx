import { Divider } from '@/kit/core/Divider';
import type { Cx } from '@/kit/core/theme/cx';

/** Line between the parts of a service's page, its reviews, and somebody's own services. */
export const ServiceDetailDivider = ({
  testId = 'ServiceDetailDivider',
  cx,
}: {
  testId?: string;
  cx?: Cx;
}) => <Divider testId={testId} cx={cx} />;
