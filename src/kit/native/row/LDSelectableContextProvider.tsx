import { createContext, type ReactNode, useContext, useState } from 'react';

interface Selection {
  selected: readonly string[];
  /** Chooses a row, in place of the last one unless several are allowed. */
  select: (id: string) => void;
  deselect: (id: string) => void;
  isSelected: (id: string) => boolean;
  setSelected: (ids: readonly string[]) => void;
  multiSelect: boolean;
  /** A press on a chosen row takes the choice back. */
  allowDeselection: boolean;
}

const SelectionContext = createContext<Selection | undefined>(undefined);

/** What is chosen in the list around the component. */
export function useSelectable(): Selection {
  const selection = useContext(SelectionContext);
  if (!selection) throw new Error('useSelectable needs an LDSelectableContextProvider above it');
  return selection;
}

interface LDSelectableContextProviderProps {
  multiSelect?: boolean;
  initialSelections?: readonly string[];
  enableSingleSelectDeselect?: boolean;
  children: ReactNode;
}

/** Holds what is chosen in a list. Another list, say of another category, gets another `key`. */
export function LDSelectableContextProvider({
  multiSelect = false,
  initialSelections = [],
  enableSingleSelectDeselect = false,
  children,
}: LDSelectableContextProviderProps) {
  const [selected, setSelected] = useState(initialSelections);
  const deselect = (id: string) => setSelected((ids) => ids.filter((other) => other !== id));
  const select = (id: string) =>
    setSelected((ids) => (multiSelect ? [...ids.filter((other) => other !== id), id] : [id]));
  return (
    <SelectionContext
      value={{
        selected,
        select,
        deselect,
        isSelected: (id) => selected.includes(id),
        setSelected,
        multiSelect,
        allowDeselection: multiSelect || enableSingleSelectDeselect,
      }}
    >
      {children}
    </SelectionContext>
  );
}
