import { Box, type BoxProps } from '../Box';
import { ButtonBase, type ButtonBaseProps } from '../ButtonBase';

export interface CarouselSlideProps extends BoxProps {
  onClick?: ButtonBaseProps['onClick'];
  /** Asked at each press whether `onClick` may run. */
  clickAllowed?: () => boolean;
}

/** Fills a slide of a `Carousel`; with `onClick` it can be pressed. */
export const CarouselSlide = ({ onClick, clickAllowed, cx, ...props }: CarouselSlideProps) =>
  onClick ? (
    <ButtonBase
      {...props}
      cx={[{ flex: 1 }, cx]}
      onClick={(event) => (clickAllowed?.() ?? true) && onClick(event)}
    />
  ) : (
    <Box {...props} cx={[{ flex: 1 }, cx]} />
  );
