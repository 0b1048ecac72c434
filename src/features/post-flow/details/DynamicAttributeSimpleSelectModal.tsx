import { useState } from 'react';
import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep2 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep2';
import { Switch } from '@/kit/core/form/Switch';
import { LDSearch } from '@/kit/native/icons/LDSearch';
import { LDInput } from '@/kit/native/LDInput';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { DetailsChoices } from './DetailsChoices';
import { detailsMessages as messages, searchListMessage } from './details.messages';
import { PostFlowModalDoneButton } from './PostFlowModalDoneButton';
import { useAttributeValue } from './useAttributeValue';
import type { CategoryAttribute } from './useDynamicCategoryAttributes';

interface AttributeModalProps {
  attribute: CategoryAttribute;
  onClose: () => void;
}

const SEARCHED_FROM = 20;

/** The values that an attribute can have, and where it is allowed one of the seller's own. */
export function DynamicAttributeSimpleSelectModal({ attribute, onClose }: AttributeModalProps) {
  const { formatMessage } = useIntl();
  const { attributeName, allowMultipleValues, allowOther } = attribute;
  const title = attribute.uiAttributeName ?? attributeName;
  const known = attribute.values ?? [];
  const { values, setValues } = useAttributeValue(attributeName);
  const chosen = values.filter((value) => known.includes(value));
  const own = values.filter((value) => !known.includes(value)).join(', ');
  const [isOther, setIsOther] = useState(own !== '');
  const [search, setSearch] = useState('');
  const found = known.filter((value) => value.toLowerCase().includes(search.toLowerCase()));

  const choose = (value: string, isChosen: boolean) => {
    const others = chosen.filter((one) => one !== value);
    if (allowMultipleValues) {
      setValues([...others, ...(isChosen ? [value] : []), ...(own ? [own] : [])]);
    } else {
      setIsOther(false);
      setValues(isChosen ? [value] : []);
      if (isChosen) onClose();
    }
  };
  const write = (text: string) =>
    setValues([...(allowMultipleValues ? chosen : []), ...(text ? [text] : [])]);
  const toggleOther = (isOn: boolean) => {
    LDPostFlowAnalyticsStep2.trackMetaDataModalDidToggleOther(attributeName, isOn);
    setIsOther(isOn);
    write('');
  };

  return (
    <LDStack direction="column" childSeparationStep={2}>
      {known.length > SEARCHED_FROM && (
        <LDInput
          text={search}
          textChangeHandler={setSearch}
          onClear={() => setSearch('')}
          leadingIcon={LDSearch}
          hint={formatMessage(searchListMessage, { attribute: title.toLowerCase() })}
          autoCapitalize="sentences"
          baseTestID="post-flow.2.search"
        />
      )}
      <DetailsChoices
        choices={found.map((value) => ({ id: value, text: value }))}
        chosen={chosen}
        multiple={allowMultipleValues ?? false}
        analyticsName={attributeName}
        onPress={({ id }, isChosen) => choose(id, isChosen)}
        testID={`post-flow.2.${attributeName}`}
      />
      {allowOther && (
        <Switch checked={isOther} onChange={(_event, isOn) => toggleOther(isOn)} testId="post-flow.2.other">
          <LDText>{formatMessage(messages.other)}</LDText>
        </Switch>
      )}
      {isOther && (
        <LDInput
          text={own}
          textChangeHandler={write}
          endEditingHandler={(text) =>
            LDPostFlowAnalyticsStep2.trackMetaDataModalOtherDidEndEditing(attributeName, text)
          }
          hint={title}
          autoCapitalize="sentences"
          baseTestID="post-flow.2.other-text"
        />
      )}
      {(allowMultipleValues || isOther) && (
        <PostFlowModalDoneButton disabled={isOther ? !own.trim() : chosen.length === 0} onClick={onClose} />
      )}
    </LDStack>
  );
}
