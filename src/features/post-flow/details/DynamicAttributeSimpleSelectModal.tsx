import { useState } from 'react';
import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep2 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep2';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { Switch } from '@/kit/core/form/Switch';
import { TrackedBox } from '@/kit/core/visibility/TrackedBox';
import { LDSearch } from '@/kit/native/icons/LDSearch';
import { LDInput } from '@/kit/native/LDInput';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { useFocusAfterOpening } from '@/kit/native/useFocusAfterOpening';
import { DetailsChoices, SEEN } from './DetailsChoices';
import { detailsMessages as messages, searchListMessage } from './details.messages';
import { PostFlowModalDoneButton } from './PostFlowModalDoneButton';
import { useAttributeValue } from './useAttributeValue';
import type { CategoryAttribute } from './useDynamicCategoryAttributes';

interface AttributeModalProps {
  attribute: CategoryAttribute;
  onClose: () => void;
}

const SEARCHED_FROM = 20;
/** Events name the row for a value of one's own so. */
const OTHER = 'ld_other';

/** The values that an attribute can have, and where it is allowed one of the seller's own. */
export function DynamicAttributeSimpleSelectModal({ attribute, onClose }: AttributeModalProps) {
  const { formatMessage } = useIntl();
  const { attributeName, allowMultipleValues, allowOther } = attribute;
  const title = attribute.uiAttributeName ?? attributeName;
  const known = attribute.values ?? [];
  const { values, own, write } = useValuesWithOwn(attribute);
  const [search, setSearch] = useState('');
  const found = known.filter((value) => value.toLowerCase().includes(search.toLowerCase()));

  const choose = (value: string, isChosen: boolean) => {
    const others = allowMultipleValues ? values.filter((one) => one !== value) : [];
    write(isChosen ? [...others, value] : others, allowMultipleValues ? own : undefined);
    if (isChosen && !allowMultipleValues) onClose();
  };
  const writeOwn = (text: string | undefined) => write(allowMultipleValues ? values : [], text);
  const toggleOther = (isOn: boolean) => {
    LDPostFlowAnalyticsStep2.trackMetaDataModalDidToggleOther(attributeName, isOn);
    writeOwn(isOn ? '' : undefined);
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
        chosen={values}
        multiple={allowMultipleValues ?? false}
        analyticsName={attributeName}
        onPress={({ id }, isChosen) => choose(id, isChosen)}
        testID={`post-flow.2.${attributeName}`}
      />
      {allowOther && (
        <TrackedBox
          visibilityKey={OTHER}
          visibilitySettings={SEEN}
          onVisibilityTriggered={() =>
            LDPostFlowAnalyticsStep2.trackMetaDataModalValueEvent(
              AnalyticsActionType.Show,
              attributeName,
              OTHER,
            )
          }
        >
          <Switch
            checked={own !== undefined}
            onChange={(_event, isOn) => toggleOther(isOn)}
            testId="post-flow.2.other"
          >
            <LDText>{formatMessage(messages.other)}</LDText>
          </Switch>
        </TrackedBox>
      )}
      {own !== undefined && (
        <OwnValueInput title={title} attributeName={attributeName} text={own} onChange={writeOwn} />
      )}
      {(allowMultipleValues || own !== undefined) && (
        <PostFlowModalDoneButton
          disabled={own === undefined ? values.length === 0 : !own.trim()}
          onClick={onClose}
        />
      )}
    </LDStack>
  );
}

/** Values of the attribute that are offered, and the one that the seller has typed, if any. */
function useValuesWithOwn({ attributeName, values: offered, allowOther }: CategoryAttribute) {
  const { values: stored, setValues } = useAttributeValue(attributeName);
  const isOffered = (value: string) => Boolean(offered?.includes(value));
  // Kept apart from the stored values: on its way to "Applewood" it reads like the offered "Apple".
  const [own, setOwn] = useState(() => {
    const others = stored.filter((value) => !isOffered(value));
    return allowOther && others.length > 0 ? others.join(', ') : undefined;
  });
  return {
    values: (own && own === stored.at(-1) ? stored.slice(0, -1) : stored).filter(isOffered),
    own,
    write(chosen: readonly string[], text: string | undefined) {
      setOwn(text);
      setValues([...chosen, ...(text?.trim() ? [text] : [])]);
    },
  };
}

interface OwnValueInputProps {
  title: string;
  attributeName: string;
  text: string;
  onChange: (text: string) => void;
}

function OwnValueInput({ title, attributeName, text, onChange }: OwnValueInputProps) {
  const entry = useFocusAfterOpening();
  return (
    <LDInput
      ref={entry}
      text={text}
      textChangeHandler={onChange}
      endEditingHandler={(typed) =>
        LDPostFlowAnalyticsStep2.trackMetaDataModalOtherDidEndEditing(attributeName, typed)
      }
      hint={title}
      autoCapitalize="sentences"
      baseTestID="post-flow.2.other-text"
    />
  );
}
