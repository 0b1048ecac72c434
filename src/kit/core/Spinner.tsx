import { useIntl } from 'react-intl';
import { ActivityIndicator } from 'react-native';
import { Box, type BoxProps } from './Box';
import { spinnerMessages } from './spinner.messages';
import { useTheme } from './theme/useTheme';

export const SPINNER_SIZE_LARGE = 40;

export interface SpinnerProps extends BoxProps {
  size?: number;
  color?: string;
  open?: boolean;
}

export function Spinner({ size = 24, color, open = true, cx, ...props }: SpinnerProps) {
  const { palette } = useTheme();
  const { formatMessage } = useIntl();
  if (!open) return null;
  return (
    <Box
      // Screen readers of phones pass over views that aren't `accessible`.
      accessible={!props['aria-hidden']}
      role="progressbar"
      aria-label={formatMessage(spinnerMessages.loading)}
      {...props}
      cx={[{ alignItems: 'center', justifyContent: 'center' }, cx]}
    >
      <ActivityIndicator aria-hidden size={size} color={color ?? palette.primary.main} />
    </Box>
  );
}
