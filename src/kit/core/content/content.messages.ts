import { defineMessage, defineMessages } from 'react-intl';

export const contentMessages = defineMessages({
  more: { id: 'core.ContentBlock.seeMore', defaultMessage: 'See more', description: 'Shows the whole text' },
  less: {
    id: 'core.ContentBlock.seeLess',
    defaultMessage: 'See less',
    description: 'Shortens the text again',
  },
});

export const ratingMessage = defineMessage<{ rating: number; total: number }>({
  id: 'core.Ratings.label',
  defaultMessage: 'Rated {rating} out of 5{total, plural, =0 {} one {, # rating} other {, # ratings}}',
  description: 'What a row of stars says to a screen reader',
});

export const codeMessage = defineMessage<{ size: number }>({
  id: 'core.OTPInput.label',
  defaultMessage: 'Code with {size} digits',
  description: 'Name of the input of a one-time code',
});
