import { Avatar } from '@/kit/core/avatar/Avatar';
import { ListItemText } from '@/kit/core/list/ListItem';
import { AVATAR_SIZE } from '@/kit/native/account/avatarSizes';
import type { RatedPerson } from './useRateUserData';

/** Picture and name of a person, for a row. */
export const PersonRow = ({ avatar, primaryText, secondaryText }: RatedPerson) => (
  <>
    <Avatar src={avatar} size={AVATAR_SIZE} />
    <ListItemText variant="primaryBody1" primary={primaryText} secondary={secondaryText} />
  </>
);
