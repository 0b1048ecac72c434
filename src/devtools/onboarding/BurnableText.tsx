import { Box } from '@/kit/core/Box';
import { Text, type TextProps } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Flames } from './Flames';
import type { BurnState } from './useResetOnboarding';

interface BurnableTextProps extends Pick<TextProps, 'variant'> {
  burnState: BurnState;
  children: string;
}

/** A value that goes up in flames when it is reset, and leaves a charred line. */
export function BurnableText({ burnState, ...props }: BurnableTextProps) {
  const styles = useStyles();
  const isBurnt = burnState === 'burnt';
  return (
    <Box>
      {isBurnt && <Box cx={styles.charred} />}
      <Text {...props} cx={isBurnt && styles.gone} />
      {burnState !== 'notBurning' && <Flames isBurning={burnState === 'burning'} />}
    </Box>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  charred: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 6,
    height: 3,
    borderTopLeftRadius: 3,
    borderTopRightRadius: 3,
    backgroundColor: palette.common.obsidian,
  },
  gone: { opacity: 0 },
}));
