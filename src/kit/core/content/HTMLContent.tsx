import { openLink } from '@/navigation/openLink';
import { Box, type BoxProps } from '../Box';
import { Link } from '../Link';
import { Text, type TextProps } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { type HtmlRun, readHtml } from './readHtml';

export interface HTMLContentProps extends BoxProps {
  /** HTML from the server or from people. */
  content: string;
  variant?: TextProps['variant'];
}

/** Texts, headings, lists and links of an HTML text; everything else in it is left out. */
export function HTMLContent({ content, variant, cx, ...props }: HTMLContentProps) {
  const styles = useStyles();
  return (
    <Box {...props} cx={[styles.root, cx]}>
      {readHtml(content).map(({ kind, marker, runs }) => (
        <Box key={runs[0].start} cx={styles.block}>
          {marker && <Text variant={variant}>{marker}</Text>}
          <Text
            variant={kind === 'heading' ? 'h6' : variant}
            component={kind === 'heading' ? 'h3' : undefined}
            cx={styles.text}
          >
            {runs.map((run) => (
              <Run key={run.start} {...run} />
            ))}
          </Text>
        </Box>
      ))}
    </Box>
  );
}

function Run({ text, address, isBold, isItalic }: HtmlRun) {
  const styles = useStyles();
  const look = [isBold && styles.bold, isItalic && styles.italic];
  return address ? (
    <Link variant="inherit" cx={look} onClick={() => openLink(address)}>
      {text}
    </Link>
  ) : (
    <Text variant="inherit" color="inherit" cx={look}>
      {text}
    </Text>
  );
}

const useStyles = makeStyles(({ spacing, typography }) => ({
  root: { gap: spacing(1) },
  block: { flexDirection: 'row', gap: spacing(1) },
  text: { flex: 1 },
  bold: { fontFamily: typography.fontMediumFamily, fontWeight: typography.fontWeightBold },
  italic: { fontStyle: 'italic' },
}));
