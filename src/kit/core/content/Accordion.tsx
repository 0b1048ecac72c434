import { type ReactNode, useState } from 'react';
import { Box, type BoxProps } from '../Box';
import { ButtonBase } from '../ButtonBase';
import { ChevronDownOutlined } from '../icons/ChevronDownOutlined';
import { ChevronUpOutlined } from '../icons/ChevronUpOutlined';
import { Text, type TextProps } from '../Text';
import { makeStyles } from '../theme/makeStyles';

export interface AccordionProps extends BoxProps {
  title: string;
  TextProps?: TextProps;
  initialOpen?: boolean;
  /** Open state, if the caller holds it. */
  open?: boolean;
  onOpen?: () => void;
  onClose?: () => void;
  icon?: ReactNode;
}

/** A title row that opens and closes what stands under it. */
export function Accordion({
  title,
  TextProps: textProps,
  initialOpen = false,
  open,
  onOpen,
  onClose,
  icon,
  children,
  ...props
}: AccordionProps) {
  const styles = useStyles();
  const [ownOpen, setOwnOpen] = useState(initialOpen);
  const isOpen = open ?? ownOpen;
  const toggle = () => {
    setOwnOpen(!isOpen);
    if (isOpen) onClose?.();
    else onOpen?.();
  };
  return (
    <Box {...props}>
      <ButtonBase aria-expanded={isOpen} cx={styles.row} onClick={toggle}>
        <Text variant="primaryBody1" {...textProps} cx={[styles.title, textProps?.cx]}>
          {title}
        </Text>
        {icon ?? (isOpen ? <ChevronUpOutlined /> : <ChevronDownOutlined />)}
      </ButtonBase>
      {isOpen && children}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
  row: { minHeight: touchTarget, flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  title: { flex: 1 },
}));
