import { defineMessages } from 'react-intl';

export const listsMessages = defineMessages({
  myPosts: {
    id: 'community.MyCommunityPosts.myPostTitle',
    defaultMessage: 'Questions Asked',
    description: 'Title of the list of questions that somebody has asked themselves',
  },
  answersNeeded: {
    id: 'community.MyAnswersNeededScreen.title',
    defaultMessage: 'Answers needed',
    description: 'Title of the list of questions that nobody has answered yet',
  },
  savedPosts: {
    id: 'community.SavedCommunityPostsScreen.screenTitle',
    defaultMessage: 'Saved Community posts',
    description: 'Title of the list of questions that somebody has put aside',
  },
  myPostsEmptyTitle: {
    id: 'CommunityFeed.CommunityEmptyState.questionsAskedTitle',
    defaultMessage: 'Get started',
    description: 'In place of the questions of somebody who hasn’t asked any',
  },
  myPostsEmptyDescription: {
    id: 'CommunityFeed.CommunityEmptyState.questionsAskedDescription',
    defaultMessage: "Ask your first question to tap into your neighbors' knowledge.",
    description: 'Below “Get started”',
  },
  answersNeededEmptyTitle: {
    id: 'CommunityFeed.CommunityEmptyState.answersNeededTitle',
    defaultMessage: 'Be a local hero!',
    description: 'In place of the questions without an answer, when there are none',
  },
  answersNeededEmptyDescription: {
    id: 'CommunityFeed.CommunityEmptyState.answersNeededDescription',
    defaultMessage:
      'Unanswered questions from your community will appear here. Check back often to see who needs help—or post a question to get the conversation started.',
    description: 'Below “Be a local hero!”',
  },
  savedPostsEmptyTitle: {
    id: 'CommunityFeed.CommunityEmptyState.savedPostsTitle',
    defaultMessage: 'No saved posts',
    description: 'In place of the questions that somebody has put aside, when there are none',
  },
  savedPostsEmptyDescription: {
    id: 'CommunityFeed.CommunityEmptyState.savedPostsDescription',
    defaultMessage: 'Get notified as soon as there are new activities/updates on a post by saving it.',
    description: 'Below “No saved posts”',
  },
  postAQuestion: {
    id: 'CommunityFeed.CommunityEmptyState.postButton',
    defaultMessage: 'Post a question',
    description: 'Button below an empty list of questions',
  },
  bannerTitle: {
    id: 'community.MyAnswersNeededBanner.title',
    defaultMessage: 'Why answer questions?',
    description: 'Heading above three reasons',
  },
  share: {
    id: 'community.MyAnswersNeededBanner.share',
    defaultMessage: 'Share your knowledge and expertise with your community',
    description: 'A reason to answer questions',
  },
  help: {
    id: 'community.MyAnswersNeededBanner.help',
    defaultMessage: 'Help your neighbors solve problems and make decisions',
    description: 'A reason to answer questions',
  },
  build: {
    id: 'community.MyAnswersNeededBanner.build',
    defaultMessage: 'Build your reputation as an insightful community member',
    description: 'A reason to answer questions',
  },
});
