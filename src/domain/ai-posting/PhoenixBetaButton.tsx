import { defineMessage, useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { selectPostflowPhoenixEnabled } from '@/state/slices/postFlowPhoenix';
import { useAppSelector } from '@/state/store';

const label = defineMessage({
  id: 'phoenix.PhoenixBetaButton.label',
  defaultMessage: 'Beta',
  description: 'On a switch between posting step by step and posting camera first',
});

interface PhoenixBetaButtonProps {
  onClick: (isOn: boolean) => void;
  cx?: Cx;
  testId?: string;
}

/** The switch between posting camera first and posting step by step. */
export function PhoenixBetaButton({ onClick, cx, testId = 'PhoenixBetaButton' }: PhoenixBetaButtonProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const isOn = useAppSelector(selectPostflowPhoenixEnabled) ?? false;
  return (
    <ButtonBase
      role="switch"
      aria-checked={isOn}
      aria-label={formatMessage(label)}
      hitSlop={8}
      onClick={() => onClick(isOn)}
      cx={[styles.track, isOn && styles.trackOn, cx]}
      testId={testId}
    >
      {isOn && <Box cx={styles.gap} />}
      <Box cx={styles.chip}>
        <Text cx={[styles.label, isOn && styles.labelOn]}>{formatMessage(label)}</Text>
      </Box>
      {!isOn && <Box cx={styles.gap} />}
    </ButtonBase>
  );
}

const OFF = '#505050';

const useStyles = makeStyles(({ palette, spacing }) => ({
  track: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    padding: spacing(0.25),
    borderRadius: 40,
    backgroundColor: OFF,
  },
  trackOn: { justifyContent: 'flex-start', backgroundColor: palette.primary.main },
  gap: { width: spacing(2.75) },
  chip: {
    height: '100%',
    justifyContent: 'center',
    paddingHorizontal: spacing(0.75),
    borderRadius: 14,
    backgroundColor: palette.common.alwaysLight,
  },
  label: { color: OFF, fontSize: 12.5, fontWeight: '700', lineHeight: 14 },
  labelOn: { color: palette.primary.main },
}));
