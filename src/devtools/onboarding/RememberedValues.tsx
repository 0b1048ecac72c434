import { type MessageDescriptor, useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { BurnableText } from './BurnableText';
import type { BurnState } from './useResetOnboarding';

interface RememberedValuesProps<Name extends string> {
  /** Labels by the value's name, in the order in which they are shown. */
  labels: Readonly<Record<Name, MessageDescriptor>>;
  getValue: (name: Name) => unknown;
  burnState: BurnState;
}

export function RememberedValues<Name extends string>({
  labels,
  getValue,
  burnState,
}: RememberedValuesProps<Name>) {
  const { formatMessage } = useIntl();
  return (Object.entries(labels) as [Name, MessageDescriptor][]).map(([name, label]) => (
    <Box key={name} cx={{ flexDirection: 'row', alignItems: 'flex-end' }}>
      <Text variant="secondaryBody2">{`${formatMessage(label)}: `}</Text>
      <BurnableText variant="secondaryBody1" burnState={burnState}>
        {String(getValue(name) ?? '-')}
      </BurnableText>
    </Box>
  ));
}
