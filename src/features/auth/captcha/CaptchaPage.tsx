import { useState } from 'react';
import { useIntl } from 'react-intl';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { Spinner } from '@/kit/core/Spinner';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Config } from '@/platform/bundle/buildConfig';
import { WebView } from '@/platform/other-apps/WebView';
import { useWebsiteUrl } from '@/state/environment';
import { captchaMessages as messages } from './captcha.messages';
import { recaptchaPage } from './recaptchaPage';

interface CaptchaPageProps {
  onSolved: (captchaToken: string) => void;
}

/** The page of the captcha provider, which hands over a token. Links in it lead nowhere. */
export function CaptchaPage({ onSolved }: CaptchaPageProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const website = useWebsiteUrl();
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const { RECAPTCHA_SITE_KEY: siteKey, RECAPTCHA_BASE_URL: site = website } = Config;
  const uri = `${site}/captcha`;

  if (state === 'failed') {
    return <ErrorState actions={[{ onPress: () => setState('loading') }]} cx={styles.failure} />;
  }
  return (
    <>
      <WebView
        source={{ uri, html: siteKey && recaptchaPage(siteKey) }}
        title={formatMessage(messages.title)}
        style={styles.page}
        onShouldStartLoad={({ url, isTopFrame }) => !isTopFrame || url === uri}
        onMessage={(token) => (token ? onSolved(token) : setState('failed'))}
        onLoadEnd={() => setState((current) => (current === 'loading' ? 'shown' : current))}
        onError={() => setState('failed')}
      />
      {state === 'loading' && <Spinner cx={styles.spinner} />}
    </>
  );
}

const useStyles = makeStyles(() => ({
  page: { flex: 1 },
  failure: { flex: 1, justifyContent: 'center' },
  spinner: { position: 'absolute', inset: 0 },
}));
