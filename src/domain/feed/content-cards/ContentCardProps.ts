import type { ContentCard } from '@/state/slices/browse';

export interface ContentCardProps {
  contentCard: ContentCard;
  onPress: () => void;
  testId?: string;
}
