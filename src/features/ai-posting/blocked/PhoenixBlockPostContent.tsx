import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { Image } from '@/kit/core/Image';
import { OpenNewTabOutlined } from '@/kit/core/icons/OpenNewTabOutlined';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useWebViewNavigation } from '@/navigation/useWebViewNavigation';
import { usePhoenixPostFlow } from '../PhoenixPostFlowContext';

interface PhoenixBlockPostContentProps {
  title: string;
  price?: string | null;
  description: string;
  link?: string | null;
  linkText?: string | null;
  buttonText: string;
  onClose: () => void;
  onButtonPress: () => void;
}

/** Why the pictured item isn't simply posted, and what can be done. */
export function PhoenixBlockPostContent({
  title,
  price,
  description,
  link,
  linkText,
  buttonText,
  onClose,
  onButtonPress,
}: PhoenixBlockPostContentProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { navigateToWebView } = useWebViewNavigation();
  const cover = usePhoenixPostFlow().item.images[0];
  return (
    <>
      <ScreenHeader
        gutter
        rightAction={
          <BackButton align="close" aria-label={formatMessage(commonActions.close)} onClick={onClose} />
        }
      />
      <ScreenContent gutter scrollable>
        <Box cx={styles.head}>
          <Image src={cover?.square.path} cx={styles.cover} />
          <Box cx={styles.texts}>
            {price ? <Text variant="h4">{`$ ${price}`}</Text> : null}
            <Text component="h1" variant="h5" numberOfLines={2}>
              {title}
            </Text>
          </Box>
        </Box>
        <Text>{description}</Text>
        {link && linkText ? (
          <ButtonBase role="link" onClick={() => navigateToWebView({ url: link })} cx={styles.link}>
            <Text color="link">{linkText}</Text>
            <OpenNewTabOutlined color="primary" />
          </ButtonBase>
        ) : null}
      </ScreenContent>
      <ScreenFooter gutter>
        <Button variant="secondary" size="large" fullWidth onClick={onButtonPress}>
          {buttonText}
        </Button>
      </ScreenFooter>
    </>
  );
}

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), paddingVertical: spacing(2) },
  cover: { width: 96, height: 96, borderRadius: 4 },
  texts: { flex: 1 },
  link: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), minHeight: touchTarget },
}));
