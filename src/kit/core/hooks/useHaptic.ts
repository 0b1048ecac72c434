import { haptics } from '@/platform/haptics';

const feedback = { hapticFeedback: haptics.play };

export const useHaptic = () => feedback;
