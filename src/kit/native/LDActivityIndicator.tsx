import { SPINNER_SIZE_LARGE, Spinner } from '@/kit/core/Spinner';

export interface LDActivityIndicatorProps {
  size?: 'large';
  baseTestID?: string;
}

export const LDActivityIndicator = ({ size, baseTestID }: LDActivityIndicatorProps) => (
  <Spinner testId={baseTestID} size={size && SPINNER_SIZE_LARGE} />
);
