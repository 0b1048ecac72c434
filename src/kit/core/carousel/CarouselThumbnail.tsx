import { ButtonBase, type ButtonBaseProps } from '../ButtonBase';
import { Image, type ImageProps } from '../Image';
import { makeStyles } from '../theme/makeStyles';

export interface CarouselThumbnailProps
  extends Pick<ImageProps, 'src' | 'fallbackSrc'>,
    Pick<ButtonBaseProps, 'onClick' | 'testId'> {
  /** What the picture shows; it names the button. */
  alt: string;
  selected: boolean;
}

/** A small picture that leads to its slide; several stand in a `HorizontalScrollList`. */
export function CarouselThumbnail({ src, fallbackSrc, alt, selected, ...props }: CarouselThumbnailProps) {
  const styles = useStyles();
  return (
    <ButtonBase
      {...props}
      aria-label={alt}
      aria-pressed={selected}
      cx={[styles.root, selected && styles.selected]}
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
