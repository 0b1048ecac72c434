import { NotificationsOutlined } from '@/kit/core/icons/NotificationsOutlined';
import { createLDIcon } from './createLDIcon';

export const LDNotificationOutline = createLDIcon(NotificationsOutlined);
