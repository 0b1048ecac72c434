import type { ScrollViewInstance } from 'react-native';
import type { FieldElement } from '@/kit/core/form/useFormFieldHelper';
import { OS } from '@/platform/device/os';

const KEYBOARD_RISES = 100;

/** iPhones leave a focused field where it is, even below the keyboard; Android moves it into sight by itself. */
export function scrollToField(
  scrollView: ScrollViewInstance | null,
  field: FieldElement | null,
  spaceAbove: number,
) {
  const content = scrollView?.getInnerViewRef();
  if (OS !== 'ios' || !content) return;
  field?.measureLayout(content, (_x, y) => {
    setTimeout(
      () => scrollView?.scrollTo({ y: Math.max(0, y - spaceAbove), animated: true }),
      KEYBOARD_RISES,
    );
  });
}
