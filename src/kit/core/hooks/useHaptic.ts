import { haptics } from '@/platform/screen/haptics';

const feedback = { hapticFeedback: haptics.play };

export const useHaptic = () => feedback;
