import { Box } from '../Box';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';

interface ProductSelectorAdornmentProps {
  adornment: string;
  isChecked: boolean;
  isFullWidth?: boolean;
  testId?: string;
}

/** A tab on the edge of an offer: "Best Value". */
export function ProductSelectorAdornment({
  adornment,
  isChecked,
  isFullWidth,
  testId,
}: ProductSelectorAdornmentProps) {
  const styles = useStyles();
  return (
    <Box
      testId={testId}
      cx={[styles.root, isChecked && styles.checked, isFullWidth ? styles.fullWidth : styles.corner]}
    >
      <Text
        variant="tertiaryBody1"
        align="center"
        cx={isChecked ? styles.onChecked : undefined}
        testId={testId && `${testId}.Text`}
      >
        {adornment}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette: { common }, spacing }) => ({
  root: { paddingVertical: 2, paddingHorizontal: spacing(1), backgroundColor: common.limestone },
  checked: { backgroundColor: common.rorazodOrura },
  onChecked: { color: common.alwaysLight },
  corner: {
    alignSelf: 'flex-start',
    minWidth: spacing(11.5),
    borderTopLeftRadius: spacing(2),
    borderBottomRightRadius: spacing(3),
  },
  fullWidth: {
    alignSelf: 'stretch',
    borderTopLeftRadius: spacing(2),
    borderTopRightRadius: spacing(2),
  },
}));
