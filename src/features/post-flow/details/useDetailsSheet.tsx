import { Fragment, type ReactNode, useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { BackButton } from '@/kit/core/screen/BackButton';
import { useBottomSheetModal } from '@/kit/core/sheet/BottomSheetModalProvider';
import { createListeners } from '@/platform/createListeners';

type Listen = ReturnType<typeof createListeners>['add'];

export interface DetailsSheet {
  name: string;
  title: string;
  /** Its height, in points or as a share of the screen. */
  height: number | string;
  content: () => ReactNode;
  onClose?: () => void;
  /** Adds a button that empties what the sheet edits. */
  onClear?: () => void;
  testID?: string;
}

/** Begins anew when the sheet is emptied: what was typed and isn't in the draft yet has to go, too. */
function ClearedContent({ onCleared, content }: { onCleared: Listen; content: () => ReactNode }) {
  const [count, setCount] = useState(0);
  useEffect(() => onCleared(() => setCount((before) => before + 1)), [onCleared]);
  return <Fragment key={count}>{content()}</Fragment>;
}

/** Opens the sheet in which one detail is edited. What it edits is the draft, which it reads by itself. */
export function useDetailsSheet() {
  const { formatMessage } = useIntl();
  const { show, hide } = useBottomSheetModal();
  const open = ({ name, title, height, content, onClose, onClear, testID }: DetailsSheet) => {
    const clearing = createListeners();
    const clear = () => {
      onClear?.();
      clearing.tell();
    };
    show({
      name,
      title,
      testID,
      snapPoints: [height],
      content: () => <ClearedContent onCleared={clearing.add} content={content} />,
      ScreenHeaderProps: {
        leftAction: (
          <BackButton
            icon="close"
            aria-label={formatMessage(commonActions.close)}
            onClick={() => {
              onClose?.();
              hide();
            }}
          />
        ),
        rightAction: onClear && (
          <Button variant="flat" size="small" onClick={clear}>
            {formatMessage(commonActions.clear)}
          </Button>
        ),
      },
    });
  };
  return { open, close: hide };
}
