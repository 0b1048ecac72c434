import { Box, type BoxProps } from '../Box';
import { ButtonBase } from '../ButtonBase';
import { ChevronRightOutlined } from '../icons/ChevronRightOutlined';
import { Text, type TextProps, type TextVariant } from '../Text';
import { makeStyles } from '../theme/makeStyles';

export interface FilterItemPaneProps extends Omit<BoxProps, 'onClick'> {
  title: string;
  /** Name of the filter, handed to `onClick`. */
  name: string;
  onClick: (name: string) => void;
  selected?: { id: string; label: string; value: string }[];
  variant?: 'primary' | 'secondary';
  size?: 'medium' | 'small';
  headingComponent?: TextProps['component'];
}

/** The row of a filter: its title, and what is chosen in it. */
export function FilterItemPane({
  title,
  name,
  onClick,
  selected = [],
  variant = 'primary',
  size = 'medium',
  headingComponent,
  ...props
}: FilterItemPaneProps) {
  const styles = useStyles();
  const selection = selected.map(({ label }) => label).join(', ');
  const texts: Record<'primary' | 'secondary', [title: TextVariant, selection: TextVariant]> = {
    primary: size === 'medium' ? ['primaryBody1', 'primaryBody2'] : ['secondaryBody1', 'secondaryBody2'],
    secondary: [selection ? 'secondaryBody2' : 'primaryBody2', 'primaryBody1'],
  };
  const [titleVariant, selectionVariant] = texts[variant];
  return (
    <Box {...props}>
      <ButtonBase fullWidth cx={styles.row} onClick={() => onClick(name)}>
        <Box cx={styles.texts}>
          <Text component={headingComponent} variant={titleVariant}>
            {title}
          </Text>
          {selection !== '' && <Text variant={selectionVariant}>{selection}</Text>}
        </Box>
        <ChevronRightOutlined cx={styles.chevron} />
      </ButtonBase>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, touchTarget }) => ({
  row: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingVertical: spacing(0.5),
  },
  texts: { flex: 1, minWidth: 0, gap: spacing(0.25) },
  chevron: { color: palette.common.basalt },
}));
