import { type MessageDescriptor, useIntl } from 'react-intl';
import { ButtonBase } from '@/kit/core/ButtonBase';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface SheetRowProps {
  label: MessageDescriptor;
  icon?: SvgIconComponent;
  onClick: () => void;
  testId: string;
}

export function SheetRow({ label, icon: Icon, onClick, testId }: SheetRowProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <ButtonBase onClick={onClick} cx={styles.root} testId={testId}>
      {Icon && <Icon />}
      <Text variant="primaryBody1">{formatMessage(label)}</Text>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
  root: { minHeight: touchTarget, flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
}));
