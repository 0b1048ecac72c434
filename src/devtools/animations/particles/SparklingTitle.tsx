import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { AnimatedSparkles } from './AnimatedSparkles';

/** The title of a screen with sparkles at its corner. */
export const SparklingTitle = ({ children }: { children: string }) => (
  <Box>
    <Text component="h1" variant="h4">
      {children}
    </Text>
    <AnimatedSparkles cx={{ position: 'absolute', top: 0, right: -12 }} />
  </Box>
);
