import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Pin } from '@/kit/core/icons/Pin';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import type { AddressPrediction } from './useAddressAutocomplete';

interface AddressPredictionRowProps {
  item: AddressPrediction;
  onClick: (item: AddressPrediction) => void;
  iconVariant?: keyof typeof icons;
  testId?: string;
}

const icons = { locationPin: Pin, searchOutlined: SearchOutlined };

/** Address suggestion for what somebody is typing. */
export function AddressPredictionRow({
  item,
  onClick,
  iconVariant = 'searchOutlined',
  testId,
}: AddressPredictionRowProps) {
  const styles = useStyles();
  const { common } = useTheme().palette;
  const Icon = icons[iconVariant];
  return (
    <ButtonBase onClick={() => onClick(item)} cx={styles.root} testId={testId}>
      <Icon htmlColor={common.granite} />
      <Box cx={styles.texts}>
        <Text variant="primaryBody1" noWrap>
          {item.title}
        </Text>
        {item.subtitle ? (
          <Text variant="secondaryBody2" color="secondary" noWrap>
            {item.subtitle}
          </Text>
        ) : null}
      </Box>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
  },
  texts: { flex: 1, minWidth: 0 },
}));
