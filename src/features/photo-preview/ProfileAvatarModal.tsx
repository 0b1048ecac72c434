import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useScreenParams } from '@/navigation/useScreenParams';
import { FullScreenPhoto } from './FullScreenPhoto';

/** Somebody's photo of themselves. */
export function ProfileAvatarModal() {
  const { avatarUri, alt } = useScreenParams(LDNavigableRoute.ProfileAvatar, 'avatarUri') ?? {};
  return <FullScreenPhoto screenName="ProfileAvatarScreen" imageUri={avatarUri} alt={alt} />;
}
