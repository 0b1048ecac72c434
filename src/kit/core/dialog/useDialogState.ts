import { useEffect, useState } from 'react';
import { lightTheme } from '../theme/theme';

/** What an open dialog shows. It is the initial state again once the dialog is out of sight. */
export function useDialogState<State extends string | boolean>(open: boolean, initialState: State) {
  const [state, setState] = useState(initialState);
  useEffect(() => {
    if (open || state === initialState) return undefined;
    const timer = setTimeout(() => setState(initialState), lightTheme.transitions.duration.short);
    return () => clearTimeout(timer);
  }, [open, state, initialState]);
  return [state, setState] as const;
}
