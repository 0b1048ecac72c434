import { useIntl } from 'react-intl';
import { Box, type BoxProps } from '../Box';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { positionMessage } from './carousel.messages';

export interface CarouselPaginationProps extends BoxProps {
  selectedIndex: number;
  count: number;
}

/** Which of the slides is shown, readable over any photo. */
export function CarouselPagination({ selectedIndex, count, cx, ...props }: CarouselPaginationProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const shown = `${selectedIndex + 1}/${count}`;
  return (
    <Box {...props} cx={[styles.root, cx]}>
      <Text
        variant="tertiaryBody1"
        cx={styles.text}
        aria-label={formatMessage(positionMessage, { position: selectedIndex + 1, count })}
      >
        {shown}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    alignSelf: 'center',
    padding: spacing(0.5, 1.25),
    borderRadius: shape.borderRadiusPill,
    backgroundColor: palette.background.overlay,
  },
  text: { color: palette.common.alwaysLight },
}));
