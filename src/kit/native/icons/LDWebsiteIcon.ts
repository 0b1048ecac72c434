import { WebsiteOutlined } from '@/kit/core/icons/WebsiteOutlined';
import { createLDIcon } from './createLDIcon';

export const LDWebsiteIcon = createLDIcon(WebsiteOutlined);
