import { type ReactNode, useState } from 'react';
import { Box } from '@/kit/core/Box';
import { Accordion } from '@/kit/core/content/Accordion';
import { Switch } from '@/kit/core/form/Switch';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface OnboardingSectionProps {
  title: string;
  /** Whether the section is to be reset. */
  selected: boolean;
  onToggle: () => void;
  testId: string;
  children: ReactNode;
}

/** Opens by itself when it is chosen, so that people see what they are about to lose. */
export function OnboardingSection({ title, selected, onToggle, testId, children }: OnboardingSectionProps) {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Box cx={styles.root}>
      <Accordion
        title={title}
        open={isOpen}
        onOpen={() => setIsOpen(true)}
        onClose={() => setIsOpen(false)}
        cx={styles.details}
      >
        {children}
      </Accordion>
      <Switch
        aria-label={title}
        checked={selected}
        onChange={() => {
          setIsOpen(true);
          onToggle();
        }}
        testId={`${testId}.Switch`}
      />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: spacing(2),
    paddingTop: spacing(1),
    paddingBottom: spacing(2),
  },
  details: { flex: 1 },
}));
