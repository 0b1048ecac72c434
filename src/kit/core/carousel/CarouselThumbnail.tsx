import { createContext, use } from 'react';
import { ButtonBase, type ButtonBaseProps } from '../ButtonBase';
import { Image, type ImageProps } from '../Image';
import { makeStyles } from '../theme/makeStyles';

export interface CarouselThumbnailProps extends Pick<ImageProps, 'src' | 'fallbackSrc'> {
  /** What the picture shows; it names the button. */
  alt: string;
  testId?: string;
}

interface Slide {
  isSelected: boolean;
  select?: ButtonBaseProps['onClick'];
}

/** The slide that a thumbnail stands for. */
export const SlideContext = createContext<Slide>({ isSelected: false });

/** A small picture in a `CarouselPagination`, which leads to its slide. */
export function CarouselThumbnail({ src, fallbackSrc, alt, testId }: CarouselThumbnailProps) {
  const styles = useStyles();
  const { isSelected, select } = use(SlideContext);
  return (
    <ButtonBase
      aria-label={alt}
      aria-pressed={isSelected}
      onClick={select}
      cx={[styles.root, isSelected && styles.selected]}
      testId={testId}
    >
      <Image src={src} fallbackSrc={fallbackSrc} cx={styles.picture} />
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, shape }) => ({
  root: {
    width: 56,
    height: 56,
    padding: 2,
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: shape.borderRadius,
  },
  selected: { borderColor: palette.primary.main },
  picture: { flex: 1, borderRadius: shape.borderRadiusSmall },
}));
