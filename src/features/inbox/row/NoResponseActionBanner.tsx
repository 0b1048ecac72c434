import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import { HourglassIcon } from '@/kit/core/icons/HourglassIcon';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { noResponseMessages as messages } from './row.messages';

interface NoResponseActionBannerProps {
  onBannerPress: () => void;
  disabled?: boolean;
  cx?: Cx;
  testId?: string;
}

/** Offers something like the thing whose seller doesn't answer. */
export function NoResponseActionBanner({ onBannerPress, disabled, cx, testId }: NoResponseActionBannerProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Button
      variant="tertiary"
      size="small"
      startIcon={HourglassIcon}
      disabled={disabled}
      onClick={onBannerPress}
      cx={[cx, styles.root]}
      testId={testId}
    >
      <Text variant="secondaryBody1" color="inherit">
        {`${formatMessage(messages.noResponse)} `}
        <Text variant="secondaryBody1" color="inherit" cx={styles.link}>
          {formatMessage(messages.seeSimilar)}
        </Text>
      </Text>
    </Button>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { height: 40, marginHorizontal: spacing(2), borderRadius: spacing(1) },
  link: { textDecorationLine: 'underline' },
}));
