import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { usePremiumButtonAnimation } from './usePremiumButtonAnimation';

interface PremiumButtonProps {
  onClick: () => void;
  children: ReactNode;
  testId?: string;
}

/** The purple button of the premium pages. */
export function PremiumButton({ onClick, children, testId }: PremiumButtonProps) {
  const styles = useStyles();
  const [{ color, secondaryColor }, pressIn, pressOut] = usePremiumButtonAnimation();
  return (
    <ButtonBase
      feedback={false}
      onClick={onClick}
      onClickIn={pressIn}
      onClickOut={pressOut}
      cx={styles.root}
      testId={testId}
    >
      <LinearGradient
        colors={[color, secondaryColor]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      <Text variant="primaryBody1" align="center" cx={styles.label}>
        {children}
      </Text>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 64,
    paddingVertical: spacing(2),
    paddingHorizontal: spacing(1.5),
    borderRadius: 24,
    overflow: 'hidden',
  },
  label: { color: palette.common.alwaysLight },
}));
