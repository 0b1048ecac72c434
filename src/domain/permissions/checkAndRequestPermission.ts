import { translate } from '@/config/texts/translate';
import type { LDException } from '@/data/errors/LDException';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { permissionService } from '@/platform/permissions/permissionService';
import {
  CheckResult,
  handleAndroid12Scenario,
  LDPermission,
  PermissionProvider,
} from '@/platform/permissions/permissions';
import { handleOpenSettings } from './handleOpenSettings';
import {
  NEVER_ASK_AGAIN_PROMPT_KEYS,
  PERMISSION_PRIMER_KEYS,
  type PermissionDialogTexts,
  permissionDialogPropsForPermission,
} from './permissionDialogPropsForPermission';
import { unavailableMessages } from './permissions.messages';
import { type PermissionGranted, sendPermissionRequest } from './sendPermissionRequest';
import { showPrompt } from './showPrompt';

export type PermissionAnswer = PermissionGranted | CheckResult.DENIED;

const getUnavailableFeatureError = (): LDException => ({
  title: translate(unavailableMessages.title),
  message: translate(unavailableMessages.message),
});

function showUnavailablePrompt(): CheckResult.DENIED {
  LDCommonNavs.presentError({ ldException: getUnavailableFeatureError() });
  return CheckResult.DENIED;
}

const showBlockedPrompt = (permission: LDPermission): Promise<CheckResult.DENIED> =>
  new Promise((resolve) => {
    const refuse = () => resolve(CheckResult.DENIED);
    const openSettings = () => {
      refuse();
      handleOpenSettings(permission);
    };
    showPrompt(
      permissionDialogPropsForPermission(permission, NEVER_ASK_AGAIN_PROMPT_KEYS, openSettings, refuse),
    );
  });

const showPromptThenSendRequest = (
  permission: LDPermission,
  originScreenName: string | undefined,
  texts: PermissionDialogTexts | undefined,
  withNotificationPrimer: boolean,
): Promise<PermissionAnswer> =>
  new Promise((resolve) => {
    const refuse = () => resolve(CheckResult.DENIED);
    // Silent refusals are explained: people who agreed and then weren't asked would see nothing happen.
    const explainSilence = () =>
      permissionService.hasAsked() ? refuse() : resolve(showBlockedPrompt(permission));
    const request = () =>
      sendPermissionRequest(permission, resolve, refuse, explainSilence, refuse, originScreenName);

    const primer = permissionDialogPropsForPermission(
      permission,
      PERMISSION_PRIMER_KEYS,
      request,
      refuse,
      texts,
    );
    if (permission === LDPermission.Notification && !withNotificationPrimer) request();
    else showPrompt(primer);
  });

async function ask(
  permission: LDPermission,
  originScreenName?: string,
  texts?: PermissionDialogTexts,
  withNotificationPrimer = false,
): Promise<PermissionAnswer> {
  const checked = await PermissionProvider.checkPermission(permission);
  const result = permission === LDPermission.Notification ? await handleAndroid12Scenario(checked) : checked;
  switch (result) {
    case CheckResult.GRANTED:
    case CheckResult.LIMITED:
      return result;
    case CheckResult.DENIED:
      return showPromptThenSendRequest(permission, originScreenName, texts, withNotificationPrimer);
    case CheckResult.BLOCKED:
      return showBlockedPrompt(permission);
    default:
      return showUnavailablePrompt();
  }
}

const open = new Map<LDPermission, Promise<PermissionAnswer>>();

/**
 * Gets a permission: says what it is for, lets the phone ask, or leads to the settings where the phone no longer does.
 * Who asks again while the person still thinks about it gets the same answer. Rejects when the phone can't tell.
 */
export function checkAndRequestPermission(
  permission: LDPermission,
  ...details: [originScreenName?: string, texts?: PermissionDialogTexts, withNotificationPrimer?: boolean]
): Promise<PermissionAnswer> {
  const running = open.get(permission);
  if (running) return running;
  const answer = ask(permission, ...details).finally(() => open.delete(permission));
  open.set(permission, answer);
  return answer;
}
