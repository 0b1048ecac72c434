import { useIntl } from 'react-intl';
import { useExperiment } from '@/config/experiments/useExperiment';
import { Button } from '@/kit/core/Button';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ServiceSource } from '../ServiceSource';
import { detailMessages as messages } from './detail.messages';
import { useServiceDetailContext } from './ServiceDetailContext';

const TEST_ID = 'ServiceDetailScreenFooter';

/** The way to the provider: a chat, or the page of the partner who has found them. */
export function ServiceDetailScreenFooter({ onOpen }: { onOpen: () => void }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { source } = useServiceDetailContext();
  const ctaLabel = useExperiment('gext-services-cta').get('ctaLabel');
  return (
    <ScreenFooter topBorder gutter cx={styles.root} testId={TEST_ID}>
      <Button variant="primary" size="large" onClick={onOpen}>
        {ctaLabel}
      </Button>
      {source !== ServiceSource.InHouse && (
        <Text variant="tertiaryBody2" align="center" testId={`${TEST_ID}Disclaimer`}>
          {formatMessage(messages.disclaimer, { ctaLabel })}
        </Text>
      )}
    </ScreenFooter>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(1) } }));
