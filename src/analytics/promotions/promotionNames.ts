/*
 * Defines the closed sets of screen, element and purchase names that the promotion loggers accept.
 * Each constant shares its name with a type made from its values, so one import serves both uses.
 */
import { ownNames, type ValueOf } from '../ownNames';

/**
 * PayPerPostFinish is written out after the spread because its sent text differs from its key,
 * which ownNames cannot express.
 */
export const PromotionScreenName = {
  ...ownNames(
    'ManageVantaro',
    'Vantaro',
    'VantaroFreeTrial',
    'VantaroLoading',
    'SellFaster',
    'SellFasterFreeTrial',
    'SellFasterSubscribed',
    'HowPromotingWorks1',
    'HowPromotingWorks2',
    'PromotionResults',
    'ItemPerformance',
    'Notifications',
    'PayPerPost',
  ),
  PayPerPostFinish: 'Postflow4FinishPPP',
} as const;
export type PromotionScreenName = ValueOf<typeof PromotionScreenName>;

/**
 * SellFasterWithVantaro sends the same text as SellFaster, so the two keys cannot be told apart
 * once an event has been sent.
 */
export const PromotionScreenElement = {
  ...ownNames(
    'Back',
    'SellFaster',
    'WhatIsVantaro',
    'ManageInAppStore',
    'LearnMore',
    'StartFreeTrial',
    'GetVantaro',
    'LindoraTerms',
    'PrivacyPolicy',
    'RestoreSubscription',
    'Next',
    'Skip',
    'Cancel',
    'GotIt',
    'Promote3Day',
    'Promote1Day',
    'HowDoesItWork',
    'UseVantaro',
    'Vantaro',
    'FiveItemsDialog',
    'Promote',
    'SwapPromoDialog',
    'PayPerPost',
    'CarouselSlide',
  ),
  SellFasterWithVantaro: 'SellFaster',
} as const;
export type PromotionScreenElement = ValueOf<typeof PromotionScreenElement>;

/**
 * The values are the sent texts and follow no common pattern, so use the keys instead of building
 * a value from a length.
 */
export const PromotionPurchaseType = {
  ThreeDay: 'Promote 3 days',
  OneDay: 'Promote 1 day',
  SingleItemSubs: 'single_item',
  SingleItemYearlySubs: 'single_item_yearly',
  Unknown: '',
} as const;
export type PromotionPurchaseType = ValueOf<typeof PromotionPurchaseType>;

export const PromotionPurchaseLength = { OneDay: '1_day', ThreeDay: '3_day', Unknown: '' } as const;
export type PromotionPurchaseLength = ValueOf<typeof PromotionPurchaseLength>;
