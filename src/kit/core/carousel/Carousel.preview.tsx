import { useState } from 'react';
import { Box } from '../Box';
import { Text } from '../Text';
import { useTheme } from '../theme/useTheme';
import { Carousel } from './Carousel';
import { CarouselPagination } from './CarouselPagination';

function Photos() {
  const { palette } = useTheme();
  const [index, setIndex] = useState(0);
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
      <CarouselPagination selectedIndex={index} count={3} cx={{ marginTop: -36 }} />
    </Box>
  );
}

export const preview = { title: 'Carousel', Component: Photos };
