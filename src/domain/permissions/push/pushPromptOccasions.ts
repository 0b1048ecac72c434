import type { RunPolicy } from '@/state/runner/LDRunner';

/** The occasions on which people may be asked for notifications; each remembers under its key how often it was. */
export enum PushPermissionRunnerKeys {
  AppLaunch = 'BLOCKED_PUSH_NOTIFICATIONS_DIALOG_REQUEST',
  AfterItemPromotion = 'PROMOTE_ITEM_OPTED_OUT_USERS',
  FirstSavedItem = 'SAVED_ITEMS_REQUEST_RUNNER',
  FirstSearchAlert = 'SEARCH_ALERT_PUSH_PERMS',
  CommunityPost = 'COMMUNITY_POST_PUSH_PERMS_RUNNER',
  ServicePost = 'SERVICE_POST_PUSH_PERMS_RUNNER',
}

/** Prompt limits for occasions without a key of their own, such as a first message. */
export const PUSH_NOTIFICATION_PERMISSIONS_PROMPT_CONDITIONS: RunPolicy = {
  maxRuns: 20,
  requiredAttemptsBetweenRuns: 4,
};
