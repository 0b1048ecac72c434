import { useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import {
  LDAnalyticsPermissions,
  PermissionsDialogueElements,
  type PermissionsDialogueName,
} from '@/analytics/LDAnalyticsPermissions';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { dialogMessages } from './dialogs.messages';
import { RoutedDialog, type RoutedDialogProps } from './RoutedDialog';

/** One of the two callbacks runs, however the dialog is left: a request waits for it. */
export interface PermissionDialogParams {
  screenName: PermissionsDialogueName;
  title: string;
  prompt?: string;
  affirmText?: string;
  localSVGSource?: RoutedDialogProps['icon'];
  /** Guide shown under the prompt. */
  ctaGuide?: RoutedDialogProps['extraGuide'];
  onGranted?: () => void;
  onDenied?: () => void;
}

const { logPermissionsDialogueShowEvent, logPermissionsDialogueClickEvent } = LDAnalyticsPermissions;

/** Tells what a permission is for, before the phone itself asks. */
export function LDPermissionDialog() {
  const params = useRequiredRouteParams<PermissionDialogParams>('screenName', 'title');
  return params && <PermissionDialog {...params} />;
}

function PermissionDialog({
  screenName,
  title,
  prompt,
  affirmText,
  localSVGSource,
  ctaGuide,
  onGranted,
  onDenied,
}: PermissionDialogParams) {
  const { formatMessage } = useIntl();

  useEffect(() => {
    logPermissionsDialogueShowEvent(screenName, PermissionsDialogueElements.Enable);
    logPermissionsDialogueShowEvent(screenName, PermissionsDialogueElements.NotNow);
  }, [screenName]);

  // Dialogs that a link or a log-out closes without an answer count as denied.
  const isAnswered = useRef(false);
  useEffect(
    () => () =>
      LDNavigation.performWhenAvailable(() => {
        if (!isAnswered.current) onDenied?.();
      }),
    [onDenied],
  );

  return (
    <RoutedDialog
      title={title}
      body={prompt}
      icon={localSVGSource}
      extraGuide={ctaGuide}
      affirmText={affirmText ?? formatMessage(dialogMessages.allow)}
      rejectText={formatMessage(dialogMessages.notNow)}
      onAffirm={() => {
        isAnswered.current = true;
        logPermissionsDialogueClickEvent(screenName, PermissionsDialogueElements.Enable);
        onGranted?.();
      }}
      onReject={() => {
        isAnswered.current = true;
        logPermissionsDialogueClickEvent(screenName, PermissionsDialogueElements.NotNow);
        onDenied?.();
      }}
    />
  );
}
