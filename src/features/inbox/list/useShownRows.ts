import { type RefObject, useEffect, useRef, useState } from 'react';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import type { FastListRef } from '@/kit/core/list/FastList';
import { getRowKey, type InboxRow } from '../state/inboxRows';
import { MOVE_DURATION } from './MovingCell';

type Rows = readonly InboxRow[] | undefined;
type Row = InboxRow | undefined;

const isSameRow = (a: Row, b: Row) => (a && b ? getRowKey(a) === getRowKey(b) : a === b);
const isUnchanged = (a: Row, b: Row) => a === b;

const match = (before: Rows, after: Rows, test: (a: Row, b: Row) => boolean) =>
  before?.length === after?.length && (before ?? []).every((row, index) => test(row, after?.[index]));

/**
 * The rows as the list draws them. Under a finger they stand still, and what has changed comes when it is lifted.
 * Then rows are seen to change places, unless those above the screen do: whoever reads further down keeps their place.
 */
export function useShownRows(rows: Rows, list: RefObject<FastListRef<InboxRow> | null>) {
  const [shown, setShown] = useState({ rows, isMoving: false });
  const isTouched = useRef(false);

  function canMove() {
    if (!list.current || match(shown.rows, rows, isSameRow)) return false;
    if (list.current.getAbsoluteLastScrollOffset() <= 0) return true;
    const first = list.current.getFirstVisibleIndex();
    return isSameRow(shown.rows?.[first], rows?.[first]);
  }

  const show = useStableCallback(() => {
    if (isTouched.current || match(shown.rows, rows, isUnchanged)) return;
    const isMoving = canMove();
    // The list would otherwise scroll along with the row that stood first.
    if (isMoving) list.current?.prepareForLayoutAnimationRender();
    setShown({ rows, isMoving });
  });
  useEffect(show, [rows, show]);

  useEffect(() => {
    if (!shown.isMoving) return undefined;
    const timer = setTimeout(() => setShown({ ...shown, isMoving: false }), MOVE_DURATION);
    return () => clearTimeout(timer);
  }, [shown]);

  const touch = (isDown: boolean) => () => {
    isTouched.current = isDown;
    show();
  };
  return {
    ...shown,
    touchHandlers: { onTouchStart: touch(true), onTouchEnd: touch(false), onTouchCancel: touch(false) },
  };
}
