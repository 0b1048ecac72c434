import { defineMessages, type MessageDescriptor } from 'react-intl';

const point = 'What a business account, or one for dealers, is good for';

export const upgradeMessages = defineMessages({
  title: {
    id: 'upgradeAccountScreen.title',
    defaultMessage: 'Upgrade Account',
    description: 'Heading of the invitation to become a business',
  },
  titleMotors: {
    id: 'upgradeAccountScreen.titleMotors',
    defaultMessage: 'Join Lindora Motors',
    description: 'Heading of the invitation to become a car dealer',
  },
  plans: {
    id: 'upgradeAccountScreen.disclaimerPlans',
    defaultMessage: 'We have a range of plans to fit your selling needs.',
    description: 'Below the heading of an invitation to another kind of account',
  },
  reach: {
    id: 'upgradeAccountScreen.disclaimer',
    defaultMessage: 'Upgrade to expand your reach.',
    description: 'Below the heading of the invitation to become a business',
  },
  dealership: {
    id: 'upgradeAccountScreen.disclaimerMotors',
    defaultMessage: 'Join Lindora Motors and grow your dealership.',
    description: 'Below the heading of the invitation to become a car dealer',
  },
  cta: {
    id: 'upgradeAccountCTA.cta',
    defaultMessage: 'Learn more',
    description: 'Opens the website that tells of the other kind of account',
  },
  morePosts: {
    id: 'GetMorePostsCta.getMorePosts',
    defaultMessage: 'Get more posts',
    description: 'Opens the website on which sellers of many things sign up',
  },
});

const texts = defineMessages({
  views: { id: 'upgradeAccountList.increaseViews', defaultMessage: 'Increase views', description: point },
  viewsText: {
    id: 'upgradeAccountList.increaseViewsDescription',
    defaultMessage: 'Reach more buyers with promoted items',
    description: point,
  },
  standOut: { id: 'upgradeAccountList.standOut', defaultMessage: 'Stand out', description: point },
  standOutText: {
    id: 'upgradeAccountList.standOutDescription',
    defaultMessage: 'Attract more buyers with an enhanced profile',
    description: point,
  },
  time: { id: 'upgradeAccountList.saveTime', defaultMessage: 'Save time', description: point },
  timeText: {
    id: 'upgradeAccountList.saveTimeDescription',
    defaultMessage: 'Access exclusive seller tools and support',
    description: point,
  },
  timeMotorsText: {
    id: 'upgradeAccountList.saveTimeDescriptionMotors',
    defaultMessage: 'Automatically list inventory and enjoy dedicated support',
    description: point,
  },
  motorsViews: {
    id: 'upgradeAccountList.getMoreViewsMotors',
    defaultMessage: 'Get more views',
    description: point,
  },
  motorsViewsText: {
    id: 'upgradeAccountList.getMoreViewsMotorsDescription',
    defaultMessage: 'Reach more buyers with promoted vehicles',
    description: point,
  },
  confidence: {
    id: 'upgradeAccountList.buildBuyerConfidenceMotors',
    defaultMessage: 'Build buyer confidence',
    description: point,
  },
  confidenceText: {
    id: 'upgradeAccountList.buildBuyerConfidenceMotorsDescription',
    defaultMessage: 'Stand out with a verified dealer badge',
    description: point,
  },
});

type Points = readonly { title: MessageDescriptor; description: MessageDescriptor }[];

export const businessPoints: Points = [
  { title: texts.views, description: texts.viewsText },
  { title: texts.standOut, description: texts.standOutText },
  { title: texts.time, description: texts.timeText },
];

export const motorsPoints: Points = [
  { title: texts.motorsViews, description: texts.motorsViewsText },
  { title: texts.confidence, description: texts.confidenceText },
  { title: texts.time, description: texts.timeMotorsText },
];
