import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { ContentBlock, type ContentBlockProps } from '@/kit/core/content/ContentBlock';
import { HorizontalScrollList } from '@/kit/core/list/HorizontalScrollList';
import { Pill } from '@/kit/core/Pill';
import { relatedSearchesMessage } from './itemSections.messages';

interface Topic {
  id: string;
  label: string;
}

export interface ItemRelatedSearchesProps extends Pick<ContentBlockProps, 'headingComponent' | 'testId'> {
  topics: readonly Topic[];
  onTopicClicked: (topic: Topic) => void;
  ref?: Ref<ViewInstance>;
}

/** What people search for who look at such an item. */
export function ItemRelatedSearches({ topics, onTopicClicked, ...props }: ItemRelatedSearchesProps) {
  const { formatMessage } = useIntl();
  return (
    <ContentBlock {...props} title={formatMessage(relatedSearchesMessage)}>
      <HorizontalScrollList>
        {topics.map((topic) => (
          <Pill key={topic.id} variant="tertiary" label={topic.label} onClick={() => onTopicClicked(topic)} />
        ))}
      </HorizontalScrollList>
    </ContentBlock>
  );
}
