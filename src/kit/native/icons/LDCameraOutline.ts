import { CameraOutlined } from '@/kit/core/icons/CameraOutlined';
import { createLDIcon } from './createLDIcon';

export const LDCameraOutline = createLDIcon(CameraOutlined);
