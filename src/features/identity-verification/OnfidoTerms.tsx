import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useInAppBrowser } from '@/kit/core/useInAppBrowser';
import { termsAndConditionsMessage } from './identityVerification.messages';

const documents = {
  linkOnfido: 'https://onfido.com/facial-scan-policy-and-release/',
  linkPrivacy: 'https://onfido.com/privacy/',
  linkTerms: 'https://onfido.com/terms-of-service/',
};

/** Terms that a press on the button below agrees to. */
export function OnfidoTerms() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { showInBrowser } = useInAppBrowser();
  const link = (url: string) => (text: ReactNode[]) => (
    <Link variant="inherit" cx={styles.link} onClick={() => showInBrowser(url)}>
      {text}
    </Link>
  );
  return (
    <Text variant="primaryBody1" cx={styles.terms}>
      {formatMessage(termsAndConditionsMessage, {
        linkOnfido: link(documents.linkOnfido),
        linkPrivacy: link(documents.linkPrivacy),
        linkTerms: link(documents.linkTerms),
      })}
    </Text>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  terms: { fontWeight: 'bold', paddingVertical: spacing(1.5) },
  link: {
    fontWeight: 'bold',
  },
}));
