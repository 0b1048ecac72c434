import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface ProductSelectorAdornmentProps {
  adornment: string;
  isRadio?: boolean;
  isChecked: boolean;
  isFullWidth?: boolean;
  testId?: string;
}

/** A tab on the edge of an offer: "Best Value". */
export function ProductSelectorAdornment({
  adornment,
  isRadio,
  isChecked,
  isFullWidth,
  testId,
}: ProductSelectorAdornmentProps) {
  const styles = useStyles();
  const place = isFullWidth ? styles.fullWidth : [styles.corner, isRadio && styles.rowCorner];
  return (
    <Box testId={testId} cx={[styles.root, isChecked && styles.checked, place]}>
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
  rowCorner: { minWidth: spacing(13.5) },
  fullWidth: {
    alignSelf: 'stretch',
    borderTopLeftRadius: spacing(2),
    borderTopRightRadius: spacing(2),
  },
}));
