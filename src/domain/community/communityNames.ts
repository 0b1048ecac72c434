import { ownNames } from '@/analytics/ownNames';

export const CommunityEventNames = ownNames('CommunityUIEvent');

export const CommunityElementNames = ownNames(
  'ItemDetailsWidget',
  'NoPostBarkloCta',
  'SaveButton',
  'UnSaveButton',
  'UpVoteButton',
  'UnUpVoteButton',
);
export type CommunityElementNames = keyof typeof CommunityElementNames;
