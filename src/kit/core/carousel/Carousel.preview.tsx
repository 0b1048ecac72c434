import { useState } from 'react';
import { Box } from '../Box';
import { Button } from '../Button';
import { Text } from '../Text';
import { useTheme } from '../theme/useTheme';
import { Carousel } from './Carousel';
import { CarouselPagination } from './CarouselPagination';
import { CarouselThumbnail } from './CarouselThumbnail';
import { ImageGallery } from './ImageGallery';

const pictureOf = (color: string) =>
  `data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><rect width="9" height="9" fill="${encodeURIComponent(color)}"/></svg>`;

const openLabel = 'Open the photos';

function Photos() {
  const { palette } = useTheme();
  const [index, setIndex] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  const colors = [palette.common.rorazodOruraHover, palette.common.limestone, palette.common.premiumBanner];
  return (
    <Box>
      <Carousel height={260} selectedIndex={index} onSelect={setIndex} showSlideNav loop testId="photos">
        {colors.map((backgroundColor, slide) => (
          <Box key={backgroundColor} cx={{ flex: 1, backgroundColor, justifyContent: 'center' }}>
            <Text variant="h2" align="center">
              {slide + 1}
            </Text>
          </Box>
        ))}
      </Carousel>
      <CarouselPagination selectedIndex={index} onSelect={setIndex} count={3} cx={{ marginTop: -36 }} />
      <CarouselPagination
        variant="thumbnails"
        selectedIndex={index}
        onSelect={setIndex}
        cx={{ marginTop: 16 }}
      >
        {colors.map((color, slide) => (
          <CarouselThumbnail key={color} src={pictureOf(color)} alt={`Photo ${slide + 1}`} />
        ))}
      </CarouselPagination>
      <Button onClick={() => setIsOpen(true)} cx={{ marginTop: 16 }}>
        {openLabel}
      </Button>
      <ImageGallery
        open={isOpen}
        onClose={(shown) => {
          setIndex(shown);
          setIsOpen(false);
        }}
        slideIndexOnOpen={index}
        pagination="thumbnails"
        images={colors.map((color, slide) => {
          const picture = { src: pictureOf(color), alt: `Photo ${slide + 1}` };
          return { detail: picture, thumb: picture };
        })}
      />
    </Box>
  );
}

export const preview = { title: 'Carousel', Component: Photos };
