import { type ReactNode, useState } from 'react';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { ChevronDownOutlined } from '@/kit/core/icons/ChevronDownOutlined';
import { ChevronUpOutlined } from '@/kit/core/icons/ChevronUpOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface FilterAccordionPaneProps {
  title: string;
  /** The id of the title. */
  id?: string;
  /** Summary of what is chosen. */
  summary?: string;
  testId?: string;
  children: ReactNode;
}

/** A filter that unfolds below its title. */
export function FilterAccordionPane({ title, id, summary, testId, children }: FilterAccordionPaneProps) {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  const Chevron = isOpen ? ChevronUpOutlined : ChevronDownOutlined;
  return (
    <Box testId={testId}>
      <ButtonBase fullWidth aria-expanded={isOpen} onClick={() => setIsOpen(!isOpen)} cx={styles.head}>
        <Box cx={styles.texts}>
          <Text id={id} variant="primaryBody1">
            {title}
          </Text>
          {summary ? <Text variant="secondaryBody2">{summary}</Text> : null}
        </Box>
        <Chevron color="secondary" />
      </ButtonBase>
      {isOpen && children}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
  head: { minHeight: touchTarget, flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  texts: { flex: 1, paddingVertical: spacing(1) },
}));
