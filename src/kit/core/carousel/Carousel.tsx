import { Children, type ReactNode, useEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView } from 'react-native';
import { Box, type BoxProps } from '../Box';
import { IconButton } from '../IconButton';
import { ChevronLeftOutlined } from '../icons/ChevronLeftOutlined';
import { ChevronRightOutlined } from '../icons/ChevronRightOutlined';
import { makeStyles } from '../theme/makeStyles';
import { carouselMessages } from './carousel.messages';
import { getNewIndex } from './getNewIndex';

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
  /** Off while a zoomed picture is being moved. */
  scrollEnabled?: boolean;
  autoplay?: boolean;
  /** In milliseconds. */
  autoplayInterval?: number;
  /** Given, the first slide is drawn at once; otherwise the carousel first has to measure itself. */
  width?: number;
  height?: number;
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
  autoplay = false,
  autoplayInterval = 4000,
  width: givenWidth = 0,
  height,
  cx,
  onLayout,
  ...props
}: CarouselProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const slides = Children.toArray(children);
  const [width, setWidth] = useState(givenWidth);
  const view = useRef<ScrollView>(null);
  const shown = useRef(selectedIndex);
  /** The slide of a scroll that was ordered: those it passes on the way aren't reported. */
  const target = useRef<number>(undefined);

  const scrollTo = (index: number, animated = true) => {
    if (index === shown.current || width === 0) return;
    target.current = index;
    view.current?.scrollTo({ x: index * width, animated });
  };

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (width === 0) return;
    const index = Math.round(nativeEvent.contentOffset.x / width);
    if (target.current !== undefined && target.current !== index) return;
    target.current = undefined;
    if (index === shown.current) return;
    shown.current = index;
    onScrollEnded?.(index);
    onSelect?.(index);
    onDragEnded?.(index);
  };

  useEffect(() => scrollTo(selectedIndex), [selectedIndex]);

  useEffect(() => {
    if (!autoplay || slides.length < 2) return;
    const timer = setInterval(
      () => scrollTo(getNewIndex(shown.current + 1, slides.length)),
      autoplayInterval,
    );
    return () => clearInterval(timer);
  }, [autoplay, autoplayInterval, slides.length, width]);

  const step = (by: 1 | -1, onClicked?: (index: number) => void) => () => {
    const index = getNewIndex(selectedIndex + by, slides.length);
    onClicked?.(index);
    scrollTo(index);
  };

  return (
    <Box
      {...props}
      cx={[{ height }, cx]}
      onLayout={(event) => {
        setWidth(event.nativeEvent.layout.width);
        onLayout?.(event);
      }}
    >
      {width > 0 && (
        <ScrollView
          ref={view}
          horizontal
          pagingEnabled
          scrollEnabled={scrollEnabled}
          showsHorizontalScrollIndicator={false}
          contentOffset={{ x: selectedIndex * width, y: 0 }}
          scrollEventThrottle={32}
          onScroll={follow}
          onScrollBeginDrag={() => {
            target.current = undefined;
          }}
        >
          {Children.map(children, (slide) => (
            <Box cx={{ width, height }}>{slide}</Box>
          ))}
        </ScrollView>
      )}
      {showSlideNav && slides.length > 1 && (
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
    </Box>
  );
}

const useStyles = makeStyles(({ touchTarget }) => ({
  button: { position: 'absolute', top: '50%', marginTop: -touchTarget / 2 },
  previous: { left: 0 },
  next: { right: 0 },
}));
