import { defineMessage } from 'react-intl';

export const postedSinceMessage = defineMessage<{ postedSince: string }>({
  id: 'linkPreview.transformer.postedSince',
  defaultMessage: 'Posted {postedSince}',
  description: 'When the listing behind a link was posted, such as "Posted 3 days ago"',
});
