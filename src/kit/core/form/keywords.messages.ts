import { defineMessage, defineMessages } from 'react-intl';

type Keyword = { keyword: string };

export const keywordsMessages = defineMessages({
  title: {
    id: 'core.KeywordsField.title',
    defaultMessage: 'Currently selected items',
    description: 'Heading of the chosen keywords, for screen readers only',
  },
});

export const addKeywordMessage = defineMessage<Keyword>({
  id: 'core.KeywordsField.addKeyword',
  defaultMessage: 'Added {keyword}',
  description: 'Said by screen readers after a keyword was chosen',
});

export const removeKeywordMessage = defineMessage<Keyword>({
  id: 'core.KeywordsField.removeKeyword',
  defaultMessage: 'Removed {keyword}',
  description: 'Said by screen readers after a keyword was taken away',
});

export const removeByPressMessage = defineMessage<Keyword>({
  id: 'core.KeywordsField.remove',
  defaultMessage: '{keyword} press now to remove',
  description: 'Screen reader name of a chosen keyword',
});

export const currentKeywordsMessage = defineMessage<{ keywords: string }>({
  id: 'core.KeywordsField.currentKeywords',
  defaultMessage: 'Current keywords are {keywords}',
  description: 'Describes the field for keywords to screen readers',
});
