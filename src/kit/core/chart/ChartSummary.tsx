import type { ReactElement, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box, type BoxProps } from '../Box';
import { Divider } from '../Divider';
import { Text, type TextProps } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { InfoTooltip } from '../tooltip/InfoTooltip';

export interface ChartSummaryProps extends BoxProps {
  header: string;
  /** Label that screen readers say in place of the header. */
  headerLabel?: string;
  infoText?: ReactNode;
  onTooltipOpened?: () => void;
  leftSubHeader?: string;
  rightSubHeader?: string;
  leftSubTitle?: string;
  rightSubTitle?: string;
  /** Shown over the chart while there is nothing in it. */
  emptyState?: ReactElement;
}

/** A chart below its heading and the numbers that matter most in it. */
export function ChartSummary({
  header,
  headerLabel,
  infoText,
  onTooltipOpened,
  leftSubHeader,
  rightSubHeader,
  leftSubTitle,
  rightSubTitle,
  emptyState,
  testId,
  children,
  ...props
}: ChartSummaryProps) {
  const styles = useStyles();
  return (
    <Box {...props} testId={testId}>
      <Box cx={styles.header}>
        <Text component="h2" variant="h4" aria-label={headerLabel}>
          {header}
        </Text>
        {infoText && <InfoTooltip text={infoText} onOpened={onTooltipOpened} testId={testId} />}
      </Box>
      <Box cx={styles.row}>
        <HeaderItem text={leftSubHeader} component="p" variant="h4" />
        <HeaderItem text={rightSubHeader} component="h3" variant="h5" align="right" />
      </Box>
      <Box cx={styles.row}>
        <HeaderItem text={leftSubTitle} variant="secondaryBody2" color="secondary" />
        <HeaderItem text={rightSubTitle} variant="secondaryBody2" color="secondary" align="right" />
      </Box>
      <Divider cx={styles.divider} />
      {emptyState ? (
        <Box cx={styles.area}>
          <Box
            aria-hidden
            importantForAccessibility="no-hide-descendants"
            cx={[StyleSheet.absoluteFill, styles.behind]}
          >
            {children}
          </Box>
          <Box cx={[StyleSheet.absoluteFill, styles.backdrop]} />
          {emptyState}
        </Box>
      ) : (
        children
      )}
    </Box>
  );
}

type HeaderItemProps = Pick<TextProps, 'variant' | 'align' | 'color' | 'component'> & { text?: string };

const HeaderItem = ({ text, ...look }: HeaderItemProps) =>
  text ? (
    <Text {...look} cx={{ flexGrow: 1, flexShrink: 1 }}>
      {text}
    </Text>
  ) : null;

const useStyles = makeStyles(({ palette, spacing }) => ({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline' },
  divider: { marginTop: spacing(2) },
  backdrop: { backgroundColor: palette.background.default, opacity: 0.95 },
  /** Chart area: as high as a chart, or as what is said in its place. */
  area: { minHeight: spacing(25), alignItems: 'center', justifyContent: 'center' },
  behind: { overflow: 'hidden' },
}));
