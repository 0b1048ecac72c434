import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ContentBlock, type ContentBlockProps } from '@/kit/core/content/ContentBlock';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { itemTypicalFeaturesMessages as messages } from './itemTypicalFeatures.messages';

export interface ItemTypicalFeaturesProps {
  items: readonly { title?: string; items: readonly string[] }[];
  ContentBlockProps?: Partial<ContentBlockProps>;
  testId?: string;
}

/** What a car is equipped with, in groups. */
export function ItemTypicalFeatures({ items, ContentBlockProps, testId }: ItemTypicalFeaturesProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <ContentBlock
      title={formatMessage(messages.title)}
      collapsible
      maxHeight={220}
      testId={testId}
      {...ContentBlockProps}
    >
      <Text variant="secondaryBody2" color="secondary">
        {formatMessage(messages.subTitle)}
      </Text>
      {items.map((group, index) => (
        <Box key={group.title ?? index} cx={styles.group}>
          {group.title && <Text variant="primaryBody1">{group.title}</Text>}
          <Box role="list">
            {group.items.map((feature) => (
              <Box key={feature} role="listitem" cx={styles.feature}>
                <CheckOutlined />
                <Text cx={styles.text}>{feature}</Text>
              </Box>
            ))}
          </Box>
        </Box>
      ))}
    </ContentBlock>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  group: { marginTop: spacing(1) },
  feature: { flexDirection: 'row', gap: spacing(1) },
  text: { flexShrink: 1 },
}));
