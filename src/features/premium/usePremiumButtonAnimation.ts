import { useState } from 'react';

const colors = {
  idle: { color: '#4A3DE0', secondaryColor: '#8077E9' },
  pressed: { color: '#4337CA', secondaryColor: '#6E64E6' },
};

/** The two ends of the button's gradient, and what makes them darker while it is pressed. */
export function usePremiumButtonAnimation() {
  const [isPressed, setIsPressed] = useState(false);
  const [[pressIn, pressOut]] = useState(
    () => [() => setIsPressed(true), () => setIsPressed(false)] as const,
  );
  return [isPressed ? colors.pressed : colors.idle, pressIn, pressOut] as const;
}
