import { defineMessages } from 'react-intl';

export const newsMessages = defineMessages({
  upVote: {
    id: 'localNews.LocalNewsVoting.upVote',
    defaultMessage: 'I like this article',
    description: 'Screen reader name of the thumb up below an article',
  },
  downVote: {
    id: 'localNews.LocalNewsVoting.downVote',
    defaultMessage: 'I don’t like this article',
    description: 'Screen reader name of the thumb down below an article',
  },
});
