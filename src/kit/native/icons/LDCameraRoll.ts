import { CameraRollOutlined } from '@/kit/core/icons/CameraRollOutlined';
import { createLDIcon } from './createLDIcon';

export const LDCameraRoll = createLDIcon(CameraRollOutlined);
