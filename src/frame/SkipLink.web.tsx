import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Button } from '@/kit/core/Button';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { findBelowPage } from './findBelowPage.web';
import { skipToText } from './frame.messages';

/**
 * Leads the keyboard past a long page to the bar below it, where people buy, ask or go on. It is the first stop of the
 * Tab key in its screen, shows only then, and isn't there where nothing would be skipped.
 */
export function SkipLink({ screen }: { screen: RefObject<ViewInstance | null> }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const [name, setName] = useState<string>();
  const [isFocused, setFocused] = useState(false);

  const find = () => (screen.current instanceof HTMLElement ? findBelowPage(screen.current) : undefined);
  const prepare = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== 'Tab' || !(screen.current instanceof HTMLElement)) return;
    const { activeElement } = document;
    // Whoever is past the start of the screen keeps the link that is there, and the order of what follows.
    if (activeElement !== screen.current && screen.current.contains(activeElement)) return;
    setName(find()?.name);
  });
  // Capture: React draws the link before the browser moves the focus.
  useEffect(() => {
    document.addEventListener('keydown', prepare, true);
    return () => document.removeEventListener('keydown', prepare, true);
  }, []);

  if (!name) return null;
  return (
    <Button
      variant="secondary"
      size="small"
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      onClick={() => find()?.element.focus()}
      cx={[styles.root, !isFocused && styles.hidden]}
    >
      {formatMessage(skipToText, { name })}
    </Button>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    position: 'absolute',
    top: spacing(1),
    left: spacing(1),
    zIndex: 1,
    backgroundColor: palette.background.paper,
  },
  hidden: { opacity: 0, pointerEvents: 'none' },
}));
