import { type ReactElement, useEffect } from 'react';
import { Pressable } from 'react-native';
import { Appearing } from '@/kit/core/Appearing';
import { Box } from '@/kit/core/Box';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { SPINNER_SIZE_LARGE, Spinner } from '@/kit/core/Spinner';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useAccessibility } from '@/kit/core/useAccessibility';

export type Status = 'loading' | 'success' | 'error';

interface StatusOverlayProps {
  status: Status;
  title: string;
  description?: string;
  /** A press beside the card. */
  onPress?: () => void;
  testId?: string;
}

const icons: Record<Status, ReactElement> = {
  loading: <Spinner aria-hidden size={SPINNER_SIZE_LARGE} testId="StatusModalSpinner" />,
  success: <CheckOutlined fontSize="large" color="primary" testId="StatusModalCheckOutlined" />,
  error: <CloseOutlined fontSize="large" color="error" testId="StatusModalCloseOutlined" />,
};

/** A card over the darkened app: something is being done, has worked or has failed. */
export function StatusOverlay({ status, title, description, onPress, testId }: StatusOverlayProps) {
  const styles = useStyles();
  const { setMessage } = useAccessibility();
  useEffect(() => setMessage(title), [title, setMessage]);
  return (
    <Appearing by="fade" style={styles.backdrop}>
      {onPress && <Pressable aria-hidden onPress={onPress} style={styles.beside} />}
      <Box aria-busy={status === 'loading'} testId={testId} cx={styles.card}>
        {icons[status]}
        <Text variant="h5" align="center">
          {title}
        </Text>
        {description ? <Text align="center">{description}</Text> : null}
      </Box>
    </Appearing>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  backdrop: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing(2),
    backgroundColor: palette.background.overlay,
  },
  beside: { position: 'absolute', inset: 0 },
  card: {
    minWidth: 160,
    maxWidth: 320,
    alignItems: 'center',
    gap: spacing(2),
    padding: spacing(3),
    borderRadius: shape.borderRadius,
    backgroundColor: palette.background.default,
  },
}));
