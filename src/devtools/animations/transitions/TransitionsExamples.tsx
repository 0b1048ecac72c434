import { useState } from 'react';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Divider } from '@/kit/core/Divider';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { TransitionBox } from './TransitionBox';
import { type TransitionExample, transitionExamples } from './transitionExamples';

const displayStates = ['Unmounted', 'Mounted', 'WithIcon'] as const;

const NEXT = 'Next';
/** The ready-made transitions, all at once: their boxes come, grow and go together. */
export function TransitionsExamples() {
  const styles = useStyles();
  const [index, setIndex] = useState(0);
  const displayState = displayStates[index];

  const renderExample = (position: number, example: TransitionExample) => {
    const title = `${position + 1}. ${example.text}:`;
    return (
      <Box key={example.text} cx={styles.example}>
        <Text component="h2" variant="h5" cx={styles.text}>
          {title}
        </Text>
        <Box cx={styles.row}>
          {displayState !== 'Unmounted' && (
            <TransitionBox example={example} hasIcon={displayState === 'WithIcon'} />
          )}
        </Box>
        <Divider cx={styles.divider} />
      </Box>
    );
  };

  return (
    <>
      <ScreenContent scrollable>
        {transitionExamples.map(({ intro, examples }) => (
          <Box key={intro}>
            <Text variant="secondaryBody1" cx={styles.text}>
              {intro}
            </Text>
            <Divider />
            {examples.map((example, position) => renderExample(position, example))}
          </Box>
        ))}
      </ScreenContent>
      <ScreenFooter gutter topBorder cx={styles.footer}>
        <Text align="center" aria-live="polite">
          {displayState}
        </Text>
        <Button onClick={() => setIndex((index + 1) % displayStates.length)}>{NEXT}</Button>
      </ScreenFooter>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  example: { overflow: 'hidden' },
  text: { margin: spacing(2) },
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: spacing(2),
  },
  divider: { marginTop: spacing(2) },
  footer: { gap: spacing(1) },
}));
