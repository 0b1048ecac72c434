import { useState } from 'react';
import { makeStyles } from '@/kit/core/theme/makeStyles';

const idle = { root: undefined };

/** The look of a pressed premium button, and what puts it on and off. */
export function usePremiumButtonAnimation() {
  const styles = useStyles();
  const [isPressed, setIsPressed] = useState(false);
  const [[pressIn, pressOut]] = useState(
    () => [() => setIsPressed(true), () => setIsPressed(false)] as const,
  );
  return [isPressed ? styles : idle, pressIn, pressOut] as const;
}

const useStyles = makeStyles(({ palette: { common } }) => ({
  root: { borderColor: common.teaselBluePressed, backgroundColor: common.teaselBluePressed },
}));
