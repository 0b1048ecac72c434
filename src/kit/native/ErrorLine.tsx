import { useEffect } from 'react';
import { useAccessibility } from '@/kit/core/useAccessibility';
import { LDText } from './LDText';

/** What is wrong with a field. It appears outside the focus, so screen readers are told. */
export function ErrorLine({ children, baseTestID }: { children: string; baseTestID?: string }) {
  const { setMessage } = useAccessibility();
  useEffect(() => setMessage(children), [children, setMessage]);
  return (
    <LDText textType="tertiaryBody2" color="error" baseTestID={baseTestID}>
      {children}
    </LDText>
  );
}
