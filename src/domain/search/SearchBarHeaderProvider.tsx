import { createContext, type ReactNode, useContext, useState } from 'react';
import { useOnFocus } from '@/navigation/useOnFocus';

interface SearchBarProps {
  placeholder?: string;
  /** Replaces what a press on the search field does. */
  onSearchPress?: () => void;
}

interface SearchBarHeader {
  props: SearchBarProps;
  publish: (props: SearchBarProps) => void;
}

const SearchBarHeaderContext = createContext<SearchBarHeader>({ props: {}, publish: () => {} });

/** Lets the tabs below a search field say what it does while they are open. */
export function SearchBarHeaderProvider({ children }: { children: ReactNode }) {
  const [props, publish] = useState<SearchBarProps>({});
  return <SearchBarHeaderContext value={{ props, publish }}>{children}</SearchBarHeaderContext>;
}

/** What the open tab wants of the search field above it. */
export const useSearchBarProps = () => useContext(SearchBarHeaderContext).props;

export function usePublishSearchBarProps(props: SearchBarProps) {
  const { publish } = useContext(SearchBarHeaderContext);
  useOnFocus(
    () => publish(props),
    () => publish({}),
    props.placeholder,
  );
}
