import { ownNames, type ValueOf } from './ownNames';

export const ONBOARDING_UI_EVENT = 'onboarding_ui_event';
export const INTERESTS_SELECTED_EVENT = 'interests_selected';

export const OnboardingAnalyticsElement = ownNames(
  'BuyerInterestsNext',
  'EnablePushNotifications',
  'GetMyLocation',
  'GetStarted',
  'HelpArticle',
  'LocationNext',
  'LocationPermission',
  'LocationPin',
  'LocationZipCode',
  'Login',
  'NotificationPermission',
  'ReviewCarousel',
  'Skip',
  'ViewAllHelpArticles',
);
export type OnboardingAnalyticsElement = ValueOf<typeof OnboardingAnalyticsElement>;
