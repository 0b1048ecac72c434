import { useState } from 'react';
import { ButtonBase, type ButtonBaseProps } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { usePremiumButtonAnimation } from './usePremiumButtonAnimation';

export type PremiumButtonProps = Omit<
  ButtonBaseProps,
  'cx' | 'feedback' | 'fullWidth' | 'onClickIn' | 'onClickOut' | 'onHoverIn' | 'onHoverOut'
>;

/** Offers the premium membership, always in the same look. */
export function PremiumButton({ children, ...props }: PremiumButtonProps) {
  const styles = useStyles();
  const [{ root: pressed }, pressIn, pressOut] = usePremiumButtonAnimation();
  const [isHovered, setIsHovered] = useState(false);
  return (
    <ButtonBase
      {...props}
      fullWidth
      feedback={false}
      onClickIn={pressIn}
      onClickOut={pressOut}
      onHoverIn={() => setIsHovered(true)}
      onHoverOut={() => setIsHovered(false)}
      cx={[styles.root, isHovered && styles.hovered, pressed]}
    >
      <Text variant="secondaryBody1" noWrap cx={styles.label}>
        {children}
      </Text>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette: { common }, spacing, touchTarget, transitions }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 64,
    minHeight: touchTarget,
    paddingHorizontal: spacing(2),
    borderWidth: 1,
    borderRadius: 24,
    borderColor: common.teaselBlue,
    backgroundColor: common.teaselBlue,
    transitionProperty: ['backgroundColor', 'borderColor'],
    transitionDuration: transitions.duration.short,
  },
  hovered: { borderColor: common.teaselBlueHover, backgroundColor: common.teaselBlueHover },
  label: { color: common.alwaysLight },
}));
