import { useIntl } from 'react-intl';
import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDCameraOutline } from '@/kit/native/icons/LDCameraOutline';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { CheckResult, LDPermission } from '@/platform/permissions/permissions';
import { imagePickerMessages as messages } from './imagePicker.messages';

interface Props {
  onTakePhotoClicked: () => void;
  baseTestID: string;
}

export function LDImagePickerTakePhotoItem({ onTakePhotoClicked, baseTestID }: Props) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const takePhoto = useSingleAction(async () => {
    const result = await PermissionHelper.checkAndRequestPermission(LDPermission.Camera);
    if (result === CheckResult.GRANTED) onTakePhotoClicked();
  });
  return (
    <ButtonBase cx={styles.cell} onClick={() => takePhoto.run()} testId={`${baseTestID}.item.0`}>
      <LDSVG localSVG={LDCameraOutline} tint="primary" />
      <LDText textType="tertiaryBody2" textAlign="center">
        {formatMessage(messages.takePhoto)}
      </LDText>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(0.5),
    padding: spacing(1),
    backgroundColor: palette.background.default,
  },
}));
