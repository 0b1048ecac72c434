import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { usePanAndZoom } from './usePanAndZoom';

interface LDPanAndZoomableImageProps {
  imageUri: string;
  /** What the picture shows. */
  alt?: string;
  /** False for one that has been swiped out of sight: it comes back in its usual size. */
  isShown?: boolean;
  /** While it is enlarged, fingers move the picture and nothing around it. */
  onZoomChange?: (isZoomed: boolean) => void;
}

/** A picture as large as its surroundings allow, which two fingers or a double tap enlarge. */
export function LDPanAndZoomableImage({ imageUri, alt, ...options }: LDPanAndZoomableImageProps) {
  const { gesture, isZoomed, setSize, transform } = usePanAndZoom(options);
  return (
    <GestureDetector gesture={gesture} touchAction={isZoomed ? 'none' : 'pan-x'}>
      <Box cx={box} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
        <Animated.View style={[fill, transform]}>
          <Image src={imageUri} alt={alt} resizeMode="contain" cx={picture} />
        </Animated.View>
      </Box>
    </GestureDetector>
  );
}

const fill = { flex: 1 } as const;
const box = { flex: 1, alignSelf: 'stretch', overflow: 'hidden' } as const;
const picture = { flex: 1, backgroundColor: 'transparent' } as const;
