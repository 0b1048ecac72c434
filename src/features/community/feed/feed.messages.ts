import { defineMessage, defineMessages, type MessageTag } from 'react-intl';

export const feedMessages = defineMessages({
  welcome: {
    id: 'community.CommunityWelcomeBanner.welcome',
    defaultMessage: 'Welcome to your Lindora Community',
    description: 'Heading of a notice above the questions of the neighbors',
  },
  close: {
    id: 'community.CommunityWelcomeBanner.close',
    defaultMessage: 'Close',
    description: 'Screen reader name of the button that takes the welcome away',
  },
  yourQuestions: {
    id: 'community.CommunityFeedScreen.yourQuestions',
    defaultMessage: 'Questions asked',
    description: 'Opens the questions that somebody has asked themselves',
  },
  savedPosts: {
    id: 'community.CommunityFeedScreen.savedPosts',
    defaultMessage: 'Saved posts',
    description: 'Opens the questions that somebody has put aside',
  },
  postAQuestion: {
    id: 'community.CreateCommunityPostFab.buttonTitle',
    defaultMessage: 'Post a question',
    description: 'Button over the questions of the neighbors',
  },
});

export const communityRulesMessage = defineMessage<{ Link: MessageTag }>({
  id: 'community.CommunityWelcomeBanner.getInput',
  defaultMessage:
    "Lindora Community is a positive space for healthy, constructive connections. Before engaging, <Link>please review the Community Rules to understand what's allowed</Link>. All users are responsible for following\u00a0these rules.",
  description: 'The link opens an article of the help center',
});
