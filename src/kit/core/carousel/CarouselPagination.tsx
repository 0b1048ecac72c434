import { Children, type ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Box, type BoxProps } from '../Box';
import { ButtonBase } from '../ButtonBase';
import { ChevronLeftOutlined } from '../icons/ChevronLeftOutlined';
import { ChevronRightOutlined } from '../icons/ChevronRightOutlined';
import { HorizontalScrollList } from '../list/HorizontalScrollList';
import { Text, type TextProps } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { SlideContext } from './CarouselThumbnail';
import { carouselMessages, positionMessage } from './carousel.messages';
import { getNewIndex } from './getNewIndex';

export interface CarouselPaginationProps extends BoxProps {
  selectedIndex: number;
  /** Lets people pick a slide. */
  onSelect?: (index: number) => void;
  /** "thumbnails" shows the children, one `CarouselThumbnail` for each slide; "text" only counts them. */
  variant?: 'text' | 'thumbnails';
  /** Number of slides, in place of children. */
  count?: number;
  /** False for a text without buttons to the slides beside this one. */
  navigation?: boolean;
  align?: 'left' | 'center' | 'right';
  paginationTextProps?: Pick<TextProps, 'cx'>;
}

/** Which of the slides is shown, readable over any photo. */
export function CarouselPagination({ variant = 'text', ...props }: CarouselPaginationProps) {
  return variant === 'thumbnails' ? <Thumbnails {...props} /> : <Position {...props} />;
}

type VariantProps = Omit<CarouselPaginationProps, 'variant'>;

function Thumbnails({ selectedIndex, onSelect, align = 'center', testId, cx, children }: VariantProps) {
  const styles = useStyles();
  return (
    <Box cx={[styles[align], cx]} testId={testId}>
      <HorizontalScrollList>
        {Children.map(children, (thumbnail, index) => (
          <SlideContext value={{ isSelected: index === selectedIndex, select: () => onSelect?.(index) }}>
            {thumbnail}
          </SlideContext>
        ))}
      </HorizontalScrollList>
    </Box>
  );
}

function Position({
  selectedIndex,
  onSelect,
  count: givenCount,
  navigation = true,
  align = 'center',
  paginationTextProps,
  cx,
  children,
  ...props
}: VariantProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const count = givenCount ?? Children.count(children);

  const step = (by: 1 | -1, label: string, icon: ReactNode) =>
    onSelect &&
    navigation && (
      <ButtonBase
        aria-label={label}
        hitSlop={12}
        onClick={() => onSelect(getNewIndex(selectedIndex + by, count))}
      >
        {icon}
      </ButtonBase>
    );

  return (
    <Box {...props} cx={[styles.position, styles[align], cx]}>
      {step(-1, formatMessage(carouselMessages.previous), <ChevronLeftOutlined cx={styles.text} />)}
      <Text
        variant="tertiaryBody1"
        {...paginationTextProps}
        cx={[styles.text, paginationTextProps?.cx]}
        aria-label={formatMessage(positionMessage, { position: selectedIndex + 1, count })}
      >
        {`${selectedIndex + 1}/${count}`}
      </Text>
      {step(1, formatMessage(carouselMessages.next), <ChevronRightOutlined cx={styles.text} />)}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  left: { alignSelf: 'flex-start' },
  center: { alignSelf: 'center' },
  right: { alignSelf: 'flex-end' },
  position: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    padding: spacing(0.5, 1.25),
    borderRadius: shape.borderRadiusPill,
    backgroundColor: palette.background.overlay,
  },
  text: { color: palette.common.alwaysLight },
}));
