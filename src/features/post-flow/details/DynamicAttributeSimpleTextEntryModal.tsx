import { LDInput } from '@/kit/native/LDInput';
import { useFocusAfterOpening } from '@/kit/native/useFocusAfterOpening';
import { PostFlowModalDoneButton } from './PostFlowModalDoneButton';
import { useAttributeValue } from './useAttributeValue';
import type { CategoryAttribute } from './useDynamicCategoryAttributes';

interface AttributeModalProps {
  attribute: CategoryAttribute;
  onClose: () => void;
}

export function DynamicAttributeSimpleTextEntryModal({ attribute, onClose }: AttributeModalProps) {
  const { attributeName, uiAttributeName } = attribute;
  const { values, setValues } = useAttributeValue(attributeName);
  const entry = useFocusAfterOpening();
  const text = values.join(', ');
  const finish = () => {
    setValues(text.trim() ? [text.trim()] : []);
    onClose();
  };
  return (
    <>
      <LDInput
        ref={entry}
        text={text}
        textChangeHandler={(typed) => setValues(typed ? [typed] : [])}
        hint={uiAttributeName ?? attributeName}
        autoCapitalize="sentences"
        onSubmitEditing={finish}
        baseTestID="post-flow.2.text"
      />
      <PostFlowModalDoneButton disabled={!text.trim()} onClick={finish} />
    </>
  );
}
