import { useState } from 'react';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Divider } from '@/kit/core/Divider';
import { Switch } from '@/kit/core/form/Switch';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { DebugRoute } from '../routes';
import { HeaderExample } from './HeaderExample';
import { leftActions, rightActions } from './headerActions';
import { headerExamples } from './headerExamples';

const NEXT = 'Next';
const TOGGLE_BOUNDS = 'Toggle Action Bounding Box';

/** The screen header with all kinds of titles at once, between actions that can be changed. */
export function ScreenHeaderExamplesScreen() {
  useScreenEvents(DebugRoute.ScreenHeaderExamples);
  const styles = useStyles();
  const [isPrimary, setIsPrimary] = useState(true);
  const [hasGutters, setHasGutters] = useState(true);
  const [isCentred, setIsCentred] = useState(false);
  const [showBounds, setShowBounds] = useState(false);
  const [left, setLeft] = useState(0);
  const [right, setRight] = useState(0);

  const switches = [
    { label: 'Toggle Variant', checked: isPrimary, onChange: setIsPrimary },
    { label: 'Toggle Gutters', checked: hasGutters, onChange: setHasGutters },
    { label: 'Toggle Center Align', checked: isCentred, onChange: setIsCentred },
  ];
  const cycles = [
    { label: 'Cycle Left Actions:', index: left, actions: leftActions, onChange: setLeft, isOff: !isCentred },
    { label: 'Cycle Right Actions:', index: right, actions: rightActions, onChange: setRight },
  ];

  return (
    <DevSettingsScreen title="<ScreenHeader />">
      <ScreenContent scrollable>
        {headerExamples.map(({ name, header }) => (
          <HeaderExample
            key={name}
            name={name}
            {...header}
            gutter={hasGutters}
            variant={isPrimary ? 'primary' : 'secondary'}
            align={isCentred ? 'center' : 'left'}
            leftAction={leftActions[left]}
            rightAction={rightActions[right]}
            showBounds={showBounds}
          />
        ))}
      </ScreenContent>
      <ScreenFooter gutter cx={styles.footer}>
        <Divider />
        {switches.map(({ label, checked, onChange }) => (
          <Switch key={label} checked={checked} onChange={(_, value) => onChange(value)}>
            <Text>{label}</Text>
          </Switch>
        ))}
        {cycles.map(({ label, index, actions, onChange, isOff }) => {
          const position = `${label} ${index}/${actions.length - 1}`;
          return (
            <Box key={label} cx={styles.cycle}>
              <Text cx={isOff && styles.off}>{position}</Text>
              <Button
                size="small"
                aria-label={`${NEXT}, ${position}`}
                onClick={() => onChange((index + 1) % actions.length)}
              >
                {NEXT}
              </Button>
            </Box>
          );
        })}
        <Switch checked={showBounds} onChange={(_, value) => setShowBounds(value)}>
          <Text>{TOGGLE_BOUNDS}</Text>
        </Switch>
      </ScreenFooter>
    </DevSettingsScreen>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  footer: { backgroundColor: palette.background.disabled },
  cycle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spacing(0.5),
  },
  off: { textDecorationLine: 'line-through' },
}));
