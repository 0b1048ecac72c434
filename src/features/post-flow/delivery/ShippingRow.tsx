import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Checkbox } from '@/kit/core/form/Choice';
import { Switch } from '@/kit/core/form/Switch';
import { IconButton } from '@/kit/core/IconButton';
import { HelpOutlined } from '@/kit/core/icons/HelpOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Tooltip } from '@/kit/core/tooltip/Tooltip';
import { helpButtonMessage } from './delivery.messages';

interface ShippingRowProps {
  title: string;
  tooltip?: string;
  onTooltipPress?: () => void;
  /** A check box stands before the title, a switch at the row's end. */
  control?: 'checkbox' | 'switch';
  checked?: boolean;
  disabled?: boolean;
  onChange?: (isOn: boolean) => void;
  testId?: string;
  /** Content below the title. */
  children?: ReactNode;
}

const controls = { checkbox: Checkbox, switch: Switch };

/** One choice for shipping, with a help of its own. */
export function ShippingRow({
  title,
  tooltip,
  onTooltipPress,
  control,
  checked,
  disabled,
  onChange,
  testId,
  children,
}: ShippingRowProps) {
  const styles = useStyles();
  const Control = control && controls[control];
  const choice = Control && (
    <Control
      aria-label={title}
      checked={checked}
      disabled={disabled}
      onChange={(_event, isOn) => onChange?.(isOn)}
      testId={testId && `${testId}.${control}`}
      cx={styles.control}
    />
  );
  return (
    <Box testId={testId} cx={styles.row}>
      {control === 'checkbox' && choice}
      <Box cx={styles.texts}>
        <Box cx={styles.title}>
          <Text variant="secondaryBody2" cx={styles.titleText}>
            {title}
          </Text>
          {tooltip && <Help title={title} text={tooltip} onPress={onTooltipPress} testId={testId} />}
        </Box>
        {children}
      </Box>
      {control === 'switch' && choice}
    </Box>
  );
}

interface HelpProps {
  title: string;
  text: string;
  onPress?: () => void;
  testId?: string;
}

function Help({ title, text, onPress, testId }: HelpProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  const toggle = () => {
    onPress?.();
    setIsOpen(!isOpen);
  };
  return (
    <Tooltip open={isOpen} placement="bottom" title={text} variant="help" onClose={toggle}>
      <IconButton
        aria-label={formatMessage(helpButtonMessage, { title })}
        onClick={toggle}
        testId={testId && `${testId}.help`}
      >
        <HelpOutlined cx={styles.help} />
      </IconButton>
    </Tooltip>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing(1), paddingVertical: spacing(1.5) },
  control: { flexShrink: 0 },
  texts: { flex: 1, gap: spacing(0.5) },
  title: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  titleText: { flexShrink: 1 },
  help: { width: 18, height: 18 },
}));
