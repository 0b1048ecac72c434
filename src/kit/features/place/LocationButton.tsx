import { ButtonBase, type ButtonBaseProps } from '@/kit/core/ButtonBase';
import { Pin } from '@/kit/core/icons/Pin';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

export interface LocationButtonProps extends Omit<ButtonBaseProps, 'children'> {
  /** Place name shown on the button. */
  location: string;
}

/** Tells a place and lets people choose another. */
export function LocationButton({ location, cx, ...props }: LocationButtonProps) {
  const styles = useStyles();
  return (
    <ButtonBase {...props} cx={[styles.root, cx]}>
      <Pin color="primary" fontSize="small" />
      <Text variant="secondaryBody1" noWrap maxFontSizeMultiplier={BAR_TEXT_GROWTH} cx={styles.text}>
        {location}
      </Text>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
  root: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    height: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(0.5),
  },
  text: { flexShrink: 1 },
}));
