const { createContext, createElement, useContext, useImperativeHandle, useState } = require('react');
const { FlatList, ScrollView, View } = require('react-native');
const { makeMutable } = require('react-native-reanimated');

const SheetContext = createContext();

/** Opens and closes at once: the real one waits for the measures of a phone. */
function BottomSheet({
  ref,
  index = 0,
  onChange,
  onClose,
  handleComponent: Top,
  footerComponent: Footer,
  children,
}) {
  const [isOpen, setIsOpen] = useState(index >= 0);
  useImperativeHandle(ref, () => ({
    expand: () => {
      setIsOpen(true);
      onChange?.(0);
    },
    close: () => {
      setIsOpen(false);
      onChange?.(-1);
      onClose?.();
    },
  }));
  const content = [Top && createElement(Top), children, Footer && createElement(Footer)];
  return (
    isOpen && createElement(SheetContext.Provider, { value: onChange }, createElement(View, null, ...content))
  );
}

module.exports = {
  __esModule: true,
  default: BottomSheet,
  BottomSheetBackdrop: () => null,
  BottomSheetHandle: () => null,
  BottomSheetFlatList: FlatList,
  BottomSheetFooter: View,
  BottomSheetScrollView: ScrollView,
  BottomSheetView: View,
  /** Looks fully open; its user only hears of other positions. */
  useBottomSheet: () => ({ animatedIndex: makeMutable(1), snapToIndex: useContext(SheetContext) }),
};
