import { defineMessages } from 'react-intl';

export const createMessages = defineMessages({
  title: {
    id: 'community.CreateCommunityPostScreen.screenTitle',
    defaultMessage: 'Ask my Community',
    description: 'Title of the screen on which somebody writes a question to their neighbors',
  },
  question: {
    id: 'community.CreateCommunityPostScreen.titlePlaceholder',
    defaultMessage: 'Ask a question. Get real advice from real people before you buy.',
    description: 'In the empty field for a question',
  },
  tooShort: {
    id: 'community.CreateCommunityPostScreen.minimumCharValidationError',
    defaultMessage: 'Please add a few more details so the Lindora Community can help.',
    description: 'Below a question of a word or two',
  },
  description: {
    id: 'community.CreateCommunityPostScreen.addDescription',
    defaultMessage: 'Add an optional description',
    description: 'In the empty field below a question',
  },
  getAdvice: {
    id: 'community.CreateCommunityPostScreen.getAdviceButton',
    defaultMessage: 'Get advice',
    description: 'Button that sends a question to the neighbors',
  },
  posted: {
    id: 'community.CreateCommunityPostScreen.questionPosted',
    defaultMessage: 'Question posted',
    description: 'Confirms that the neighbors can read a question',
  },
  view: {
    id: 'community.CreateCommunityPostScreen.viewPost',
    defaultMessage: 'View',
    description: 'Beside “Question posted”; opens the questions of the neighbors',
  },
});
