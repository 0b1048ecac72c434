import { PostNewListing } from '@/kit/core/icons/PostNewListing';
import { createLDIcon } from './createLDIcon';

export const LDTabBarPostFill = createLDIcon(PostNewListing);
