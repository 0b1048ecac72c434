import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useScreenParams } from '@/navigation/useScreenParams';
import { FullScreenPhoto } from './FullScreenPhoto';

export function PhotoPreviewScreen() {
  const { photoUri, alt } = useScreenParams(LDNavigableRoute.PhotoPreview, 'photoUri') ?? {};
  return <FullScreenPhoto screenName="PhotoPreviewScreen" imageUri={photoUri} alt={alt} />;
}
