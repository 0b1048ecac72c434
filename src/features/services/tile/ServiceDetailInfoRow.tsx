import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { Text, type TextProps } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { ServiceSize } from './ServiceRating';

const variants: Record<ServiceSize, { plain: TextProps['variant']; bold: TextProps['variant'] }> = {
  large: { plain: 'primaryBody2', bold: 'primaryBody1' },
  small: { plain: 'secondaryBody2', bold: 'secondaryBody1' },
};

interface ServiceDetailInfoRowProps {
  Icon: SvgIconComponent;
  size?: ServiceSize;
  isBold?: boolean;
  cx?: Cx;
  testId?: string;
  children: ReactNode;
}

/** One fact about a provider. */
export function ServiceDetailInfoRow({
  Icon,
  size = 'large',
  isBold = false,
  cx,
  testId = 'ServiceDetailInfoRow',
  children,
}: ServiceDetailInfoRowProps) {
  const styles = useStyles();
  return (
    <Box cx={[styles.row, cx]} testId={testId}>
      <Icon cx={styles.icon} />
      <Text variant={variants[size][isBold ? 'bold' : 'plain']} cx={styles.text}>
        {children}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  icon: { width: 16, height: 16 },
  text: { flexShrink: 1 },
}));
