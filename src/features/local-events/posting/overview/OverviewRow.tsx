import type { ReactNode, Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { ErrorText } from '@/kit/core/form/ErrorText';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { overviewMessages as messages } from './overview.messages';

interface OverviewRowProps {
  icon: SvgIconComponent;
  /** Text of the row while nothing is filled in. */
  callToAction: string;
  errorMessage?: string;
  /** Opens the screen on which it is filled in. */
  onClick: () => void;
  testId: string;
  ref?: Ref<ViewInstance>;
  /** Summary of what has been filled in. */
  children?: ReactNode;
}

/** Sums up what is filled in on a screen of its own. */
export function OverviewRow({
  icon: Icon,
  callToAction,
  errorMessage,
  onClick,
  testId,
  ref,
  children,
}: OverviewRowProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { link } = useTheme().palette.text;
  const error = <ErrorText>{errorMessage}</ErrorText>;
  return (
    <Box ref={ref} testId={testId}>
      {children ? (
        <Box cx={styles.row}>
          <Icon />
          <Box cx={styles.texts}>
            {children}
            {error}
          </Box>
          <Button
            variant="flat"
            size="small"
            aria-label={`${formatMessage(messages.edit)}: ${callToAction}`}
            onClick={onClick}
            cx={styles.edit}
          >
            {formatMessage(messages.edit)}
          </Button>
        </Box>
      ) : (
        <ButtonBase onClick={onClick} cx={styles.row}>
          <Icon htmlColor={link} />
          <Box cx={styles.texts}>
            <Text color="link">{callToAction}</Text>
            {error}
          </Box>
        </ButtonBase>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5), minHeight: touchTarget },
  texts: { flex: 1 },
  edit: { paddingHorizontal: 0 },
}));
