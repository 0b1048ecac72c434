import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { settingsMessages } from '@/domain/permissions/permissions.messages';
import type { RoutedDialogProps } from '@/frame/dialogs/RoutedDialog';
import { useActionSheet } from '@/frame/useActionSheet';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDCameraOutline } from '@/kit/native/icons/LDCameraOutline';
import { LDButton } from '@/kit/native/LDButton';
import { LDText } from '@/kit/native/LDText';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useAppStateActive } from '@/platform/device/appState';
import { linking } from '@/platform/other-apps/linking';
import { permissionService } from '@/platform/permissions/permissionService';
import { CheckResult, LDPermission } from '@/platform/permissions/permissions';
import { imagePickerMessages as messages } from './imagePicker.messages';

/** Limited photos: people who share only some of them can share others here, or all. */
export function LDImagePickerPermissionsBanner() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { show } = useActionSheet();
  const [isLimited, setIsLimited] = useState(false);

  const check = () =>
    PermissionHelper.checkPermission(LDPermission.PhotoGallery).then(
      (result) => setIsLimited(result === CheckResult.LIMITED),
      () => undefined,
    );
  const checkFirst = useEffectEvent(check);
  useEffect(() => void checkFirst(), []);
  // On Android people may allow all photos without the app being started anew.
  useAppStateActive(check);
  if (!isLimited) return null;

  const askForAll = () =>
    LDNavigation.performWhenAvailable(() => {
      LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
        icon: LDCameraOutline,
        title: formatMessage(settingsMessages.photosTitle),
        body: formatMessage(settingsMessages.photosPrompt),
        affirmText: formatMessage(settingsMessages.openSettings),
        rejectText: formatMessage(commonActions.cancel),
        dismissOnReject: true,
        onAffirm: () => linking.openAppSettings().catch(() => undefined),
      } satisfies RoutedDialogProps);
    });

  const manage = () =>
    show(
      {
        options: [messages.chooseMore, messages.allowAll, commonActions.cancel].map((option) =>
          formatMessage(option),
        ),
        cancelButtonIndex: 2,
      },
      (choice) => {
        if (choice === 0) permissionService.openLimitedPhotoPicker().catch(() => undefined);
        if (choice === 1) askForAll();
      },
    );

  return (
    <Box cx={styles.root}>
      <LDText textType="tertiaryBody2">{formatMessage(messages.limited)}</LDText>
      <LDButton
        title={formatMessage(messages.manage)}
        buttonType="flat"
        buttonSize="small"
        onClick={manage}
      />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(1),
    // The button's word, not its larger touch area, reaches the gutter.
    padding: spacing(1, 0.5, 1, 2),
  },
}));
