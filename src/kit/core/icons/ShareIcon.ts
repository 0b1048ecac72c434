import { OS } from '@/platform/device/os';
import { Export } from './Export';
import { ShareOutlined } from './ShareOutlined';

/** Share icon that people know from their phone. */
export const ShareIcon = { android: ShareOutlined, ios: Export }[OS];
