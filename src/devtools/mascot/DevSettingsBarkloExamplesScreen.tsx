import { useState } from 'react';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Barklo } from '@/kit/native/barklo/Barklo';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { DevSettingsRoute } from '../routes';

const LET_OUT = 'Let the pup out!';

export function DevSettingsBarkloExamplesScreen() {
  useScreenEvents(DevSettingsRoute.BarkloExamples);
  const styles = useStyles();
  const [isShown, setIsShown] = useState(false);
  return (
    <DevSettingsScreen title="Barklo">
      <ScreenContent gutter scrollable>
        {isShown ? (
          <Box cx={styles.frame}>
            <Barklo testId="pup" />
          </Box>
        ) : (
          <Button variant="primary" onClick={() => setIsShown(true)}>
            {LET_OUT}
          </Button>
        )}
      </ScreenContent>
    </DevSettingsScreen>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  frame: {
    marginBottom: spacing(2),
    borderWidth: 1,
    borderColor: palette.common.obsidian,
    borderRadius: shape.borderRadius,
    overflow: 'hidden',
  },
}));
