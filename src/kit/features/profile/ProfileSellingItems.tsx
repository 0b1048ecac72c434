import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { EmptyState } from '@/kit/core/EmptyState';
import { BuyingOutlined } from '@/kit/core/icons/BuyingOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { sellingItemsMessages as messages } from './profileSections.messages';

export interface ProfileSellingItemsProps {
  headingComponent?: keyof typeof nextHeadings;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const nextHeadings = { h1: 'h2', h2: 'h3', h3: 'h4', h4: 'h5' } as const;

/** Empty state for a seller without items. */
export function ProfileSellingItems({ headingComponent = 'h4', testId, ref }: ProfileSellingItemsProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <Box ref={ref} testId={testId} cx={styles.root}>
      <Text component={headingComponent} variant="h4">
        {formatMessage(messages.title)}
      </Text>
      <EmptyState
        icon={<BuyingOutlined fontSize="large" />}
        title={formatMessage(messages.emptyTitle)}
        headingComponent={nextHeadings[headingComponent]}
        description={formatMessage(messages.emptyDescription)}
      />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(1) } }));
