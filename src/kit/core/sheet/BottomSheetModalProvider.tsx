import {
  createContext,
  type ReactNode,
  Suspense,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { openMenus } from '@/navigation/openMenus';
import { lazyPart } from '../lazyPart';
import type { BottomSheetHandle } from './BottomSheet';
import type { BottomSheetModalProps } from './BottomSheetModal';
import { ScreenBelowSheets } from './ScreenBelowSheets';

/** Sheet code is loaded when the first sheet opens. */
const BottomSheetModal = lazyPart(
  () => import('./BottomSheetModal').then((module) => module.BottomSheetModal),
  LostSheet,
);

/** Somebody has pressed for the sheet: it closes again, and says why. */
function LostSheet({ error, BottomSheetProps }: BottomSheetModalProps & { error: unknown }) {
  const close = useEffectEvent(() => BottomSheetProps?.onClose?.());
  useEffect(() => {
    LDCommonNavs.presentError({ error });
    close();
  }, [error]);
  return null;
}

type SheetOptions = Pick<
  BottomSheetModalProps,
  'name' | 'BottomSheetProps' | 'ScreenHeaderProps' | 'ScreenContentProps' | 'disableWrapper'
> & {
  title?: string;
  /** The heights of the sheet, such as "90%"; without them it is as high as its content. */
  snapPoints?: (string | number)[];
  enableDynamicSizing?: boolean;
  /** Content, drawn at the host and not updated while open: hand in values and setters. */
  content: () => ReactNode;
  disableHeader?: boolean;
  /** True for a list of choices, which makes way for a link or notification. */
  isMenu?: boolean;
  testID?: string;
};

interface SheetOperations {
  show: (options: SheetOptions) => void;
  hide: () => void;
}

const SheetContext = createContext<SheetOperations | undefined>(undefined);

/** Opens one sheet at the nearest host; another one takes its place. */
export function useBottomSheetModal(): SheetOperations {
  const operations = useContext(SheetContext);
  if (!operations) throw new Error('useBottomSheetModal needs a BottomSheetModalProvider above it');
  return operations;
}

type BottomSheetModalProviderProps = {
  /** False draws the sheets within the provider's own tree. */
  portal?: boolean;
  children: ReactNode;
};

/** The host of the sheets that are opened below it. */
export function BottomSheetModalProvider({ portal, children }: BottomSheetModalProviderProps) {
  const [shown, setShown] = useState<{ id: number; options: SheetOptions }>();
  const sheet = useRef<BottomSheetHandle>(null);
  // Operations keep their identity, so that opening a sheet draws nothing below the provider anew.
  const [operations] = useState<SheetOperations>(() => ({
    show: (options) => setShown((before) => ({ id: (before?.id ?? 0) + 1, options })),
    hide: () => sheet.current?.close(),
  }));

  const isMenu = shown?.options.isMenu ?? false;
  useEffect(() => (isMenu ? openMenus.add(operations.hide) : undefined), [isMenu, operations]);

  return (
    <SheetContext value={operations}>
      <ScreenBelowSheets>
        {children}
        {shown && (
          <Suspense>
            <BottomSheetModal
              key={shown.id}
              ref={sheet}
              portal={portal}
              {...toModalProps(shown.options, () =>
                setShown((current) => (current === shown ? undefined : current)),
              )}
            />
          </Suspense>
        )}
      </ScreenBelowSheets>
    </SheetContext>
  );
}

function toModalProps(
  {
    title,
    snapPoints,
    enableDynamicSizing = !snapPoints,
    content,
    disableHeader,
    testID,
    BottomSheetProps,
    ScreenHeaderProps,
    ...options
  }: SheetOptions,
  onClosed: () => void,
): BottomSheetModalProps {
  return {
    ...options,
    testId: testID,
    ScreenHeaderProps:
      disableHeader || (!title && !ScreenHeaderProps) ? undefined : { title, ...ScreenHeaderProps },
    BottomSheetProps: {
      snapPoints,
      enableDynamicSizing,
      ...BottomSheetProps,
      onClose: () => {
        BottomSheetProps?.onClose?.();
        onClosed();
      },
    },
    children: content(),
  };
}
