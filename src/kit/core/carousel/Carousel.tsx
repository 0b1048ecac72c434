import { Children, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView } from 'react-native';
import { Box, type BoxProps } from '../Box';
import { ButtonBase } from '../ButtonBase';
import { IconButton } from '../IconButton';
import { ChevronLeftOutlined } from '../icons/ChevronLeftOutlined';
import { ChevronRightOutlined } from '../icons/ChevronRightOutlined';
import { makeStyles } from '../theme/makeStyles';
import { carouselMessages } from './carousel.messages';
import { getNewIndex } from './getNewIndex';
import { usePaging } from './usePaging';

export interface CarouselProps extends BoxProps {
  children: ReactNode;
  selectedIndex?: number;
  onSelect?: (index: number) => void;
  onScrollEnded?: (index: number) => void;
  onDragEnded?: (index: number) => void;
  onPreviousClicked?: (index: number) => void;
  onNextClicked?: (index: number) => void;
  showSlideNav?: boolean;
  prevNavIcon?: ReactNode;
  nextNavIcon?: ReactNode;
  /** Allows swiping; off while a zoomed picture is being moved. */
  scrollEnabled?: boolean;
  /** Lets people swipe on from the last slide to the first, and back. */
  loop?: boolean;
  autoplay?: boolean;
  /** Milliseconds for each slide. */
  autoplayInterval?: number;
  /** Width, if known: the first slide is then drawn at once, before the carousel has measured itself. */
  width?: number;
  height?: number;
  /** Called for presses that no slide takes itself. Screen readers don't know of it: they need a slide to press. */
  onClick?: () => void;
}

/** Its children as slides as wide as itself, one at a time. */
export function Carousel({
  children,
  selectedIndex = 0,
  onSelect,
  onScrollEnded,
  onDragEnded,
  onPreviousClicked,
  onNextClicked,
  showSlideNav = false,
  prevNavIcon = <ChevronLeftOutlined />,
  nextNavIcon = <ChevronRightOutlined />,
  scrollEnabled = true,
  loop = false,
  autoplay = false,
  autoplayInterval = 4000,
  width: givenWidth = 0,
  height,
  onClick,
  cx,
  onLayout,
  ...props
}: CarouselProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const slides = Children.toArray(children);
  const count = slides.length;
  const isLoop = loop && count > 1;
  const [width, setWidth] = useState(givenWidth);
  const { scrollTo, scrollToNext, scrollViewProps } = usePaging({
    count,
    selectedIndex,
    width,
    loop: isLoop,
    onChange: (index) => {
      onScrollEnded?.(index);
      onSelect?.(index);
      onDragEnded?.(index);
    },
  });

  const advance = useEffectEvent(scrollToNext);
  useEffect(() => {
    if (!autoplay || count < 2) return;
    const timer = setInterval(() => advance(), autoplayInterval);
    return () => clearInterval(timer);
  }, [autoplay, autoplayInterval, count]);

  const step = (by: 1 | -1, onClicked?: (index: number) => void) => () => {
    onClicked?.(getNewIndex(selectedIndex + by, count));
    scrollTo(selectedIndex + by);
  };

  const copyOf = (slide: ReactNode) => (
    <Box aria-hidden cx={{ width, height }}>
      {slide}
    </Box>
  );

  const Root = onClick ? ButtonBase : Box;
  return (
    <Root
      {...props}
      {...(onClick && { onClick, role: 'none', accessible: false, focusable: false, feedback: false })}
      cx={[{ height }, cx]}
      onLayout={(event) => {
        setWidth(event.nativeEvent.layout.width);
        onLayout?.(event);
      }}
    >
      {width > 0 && (
        <ScrollView
          {...scrollViewProps}
          horizontal
          pagingEnabled
          scrollEnabled={scrollEnabled}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={32}
        >
          {isLoop && copyOf(slides.at(-1))}
          {Children.map(children, (slide) => (
            <Box cx={{ width, height }}>{slide}</Box>
          ))}
          {isLoop && copyOf(slides[0])}
        </ScrollView>
      )}
      {showSlideNav && count > 1 && (
        <>
          <IconButton
            aria-label={formatMessage(carouselMessages.previous)}
            cx={[styles.button, styles.previous]}
            onClick={step(-1, onPreviousClicked)}
          >
            {prevNavIcon}
          </IconButton>
          <IconButton
            aria-label={formatMessage(carouselMessages.next)}
            cx={[styles.button, styles.next]}
            onClick={step(1, onNextClicked)}
          >
            {nextNavIcon}
          </IconButton>
        </>
      )}
    </Root>
  );
}

const useStyles = makeStyles(({ touchTarget }) => ({
  button: { position: 'absolute', top: '50%', marginTop: -touchTarget / 2 },
  previous: { left: 0 },
  next: { right: 0 },
}));
