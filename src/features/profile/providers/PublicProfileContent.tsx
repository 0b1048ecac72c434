import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';

/** Stands where the newer profile will be. */
export const PublicProfileContent = ({ testId }: { testId?: string }) => (
  <ScreenContent gutter testId={testId}>
    <Text>Public profile page</Text>
  </ScreenContent>
);
