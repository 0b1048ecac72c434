import { useEffect, useState } from 'react';

const STEP = 50;

/** Follows a number: up at once, down one by one. */
export function useCountDown(target: number) {
  const [count, setCount] = useState(target);
  if (count < target) setCount(target);
  useEffect(() => {
    if (count <= target) return;
    const timer = setTimeout(() => setCount(count - 1), STEP);
    return () => clearTimeout(timer);
  }, [count, target]);
  return count;
}
