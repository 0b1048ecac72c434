const { createElement, useImperativeHandle, useState } = require('react');
const { FlatList, ScrollView, View } = require('react-native');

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
  return (
    isOpen && createElement(View, null, Top && createElement(Top), children, Footer && createElement(Footer))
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
};
