import { useIntl } from 'react-intl';
import { Divider } from '@/kit/core/Divider';
import { Text } from '@/kit/core/Text';
import { selectAttributesToRender, setAttributesToRender } from '@/state/slices/feedDebug';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { feedDebugMessages as messages } from './feedDebug.messages';
import { ToggleRow } from './ToggleRow';

/** Chooses what is laid over listings. */
export function AttributesSelector({ testId = 'AttributesSelector' }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const attributes = useAppSelector(selectAttributesToRender);
  return (
    <>
      <Text variant="secondaryBody2">{formatMessage(messages.selectAttributes)}</Text>
      <Text variant="tertiaryBody2">
        <Text variant="tertiaryBody1">{formatMessage(messages.note)}</Text>
        {formatMessage(messages.disclaimer)}
      </Text>
      <Divider />
      {Object.keys(attributes)
        .sort()
        .map((name) => (
          <ToggleRow
            key={name}
            label={name}
            checked={Boolean(attributes[name])}
            onToggle={() => dispatch(setAttributesToRender({ ...attributes, [name]: !attributes[name] }))}
            testId={`${testId}.${name}.Switch`}
          />
        ))}
    </>
  );
}
