import { useEffect, useState } from 'react';
import { getItem, setItem } from './storage/jsonStorage';

/** For hints that are shown once per installation. Nothing shows until the marker has been read. */
export function useFTUEStorage(key: string) {
  const [shouldShowFTUE, setShouldShowFTUE] = useState(false);

  useEffect(() => {
    getItem<boolean>(key, false).then(
      (wasShown) => setShouldShowFTUE(!wasShown),
      () => {},
    );
  }, [key]);

  const onFTUEShown = () => {
    setShouldShowFTUE(false);
    setItem(key, true).catch(() => {});
  };

  return { shouldShowFTUE, onFTUEShown };
}
