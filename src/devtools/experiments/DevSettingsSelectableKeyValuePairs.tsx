import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';

interface DevSettingsSelectableKeyValuePairsProps {
  data: readonly { label: string; value?: string | null }[];
  variant?: 'secondary' | 'tertiary';
  /** Leaves out what has no value. */
  omitNilValues?: boolean;
}

export const DevSettingsSelectableKeyValuePairs = ({
  data,
  variant = 'secondary',
  omitNilValues = false,
}: DevSettingsSelectableKeyValuePairsProps) => (
  <Box>
    {data
      .filter(({ value }) => !omitNilValues || (value !== undefined && value !== null))
      .map(({ label, value }) => (
        <Text key={label} selectable variant={`${variant}Body2`}>
          <Text variant={`${variant}Body1`}>{`${label}: `}</Text>
          {value}
        </Text>
      ))}
  </Box>
);
