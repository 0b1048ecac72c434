import { useLogOnce } from '@/analytics/useLogOnce';
import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { Text } from '@/kit/core/Text';
import { useItemDetailCommonStyles } from '../info/useItemDetailCommonStyles';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';

/** Begins what else the seller has, so that nobody has to go back for it. */
export function ItemUpsellHeader({ title }: { title?: string }) {
  const common = useItemDetailCommonStyles();
  const { logItemUpsellShow } = useItemDetailAnalytics();

  useLogOnce(logItemUpsellShow);

  return (
    <Box cx={common.container}>
      <Divider cx={common.divider} />
      {title && (
        <Text variant="h6" component="h2">
          {title}
        </Text>
      )}
    </Box>
  );
}
