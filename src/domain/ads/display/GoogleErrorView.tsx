import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useNavigateToActionPath } from '@/navigation/useNavigateToActionPath';
import { adMessages as messages } from '../ad.messages';
import type { GoogleDisplayAd } from '../manager/googleDisplayAd';

/** What stands where the networks had no ad: a picture of the marketplace's own, if the backend has named one. */
export function GoogleErrorView({ errorDrawable }: Pick<GoogleDisplayAd, 'errorDrawable'>) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const navigateToActionPath = useNavigateToActionPath();
  const url = errorDrawable?.listImage?.url;
  const path = errorDrawable?.actionPath;
  if (!url) return null;
  const picture = <Image src={url} resizeMode="contain" cx={styles.fill} />;
  if (!path) return <Box cx={styles.fill}>{picture}</Box>;
  return (
    <ButtonBase
      aria-label={formatMessage(messages.learnMore)}
      onClick={() => void navigateToActionPath(path)}
      cx={styles.fill}
    >
      {picture}
    </ButtonBase>
  );
}

const useStyles = makeStyles(() => ({ fill: { width: '100%', height: '100%' } }));
