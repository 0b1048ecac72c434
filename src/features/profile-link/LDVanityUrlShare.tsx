import { useIntl } from 'react-intl';
import { LDProfileShareVanityUrlGraphic } from '@/kit/native/icons/LDProfileShareVanityUrlGraphic';
import { LDButton } from '@/kit/native/LDButton';
import { LDFlex } from '@/kit/native/LDFlex';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDStack } from '@/kit/native/LDStack';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { LDShare } from '@/navigation/LDShare';
import { profileLinkMessages as messages } from './profileLink.messages';

export function LDVanityUrlShare({ url }: { url: string }) {
  const { formatMessage } = useIntl();
  const share = () =>
    LDShare.share({ title: formatMessage(messages.shareAction), url }, { skipUrlMutation: true });

  return (
    <LDFlex direction="column" grow={1}>
      <LDMargin direction="column" grow={1} marginStep={4}>
        <LDStack direction="column" grow={1} childSeparationStep={8} crossAxisDistribution="center">
          <LDSVG localSVG={LDProfileShareVanityUrlGraphic} />
          <LDText textType="headline1" textAlign="center">
            {formatMessage(messages.shareMessage)}
          </LDText>
          <LDText textAlign="center">{formatMessage(messages.shareSubtext)}</LDText>
        </LDStack>
        <LDStack direction="column" childSeparationStep={12}>
          <LDText textAlign="center" selectable baseTestID="vanity-url-screen.url">
            {url}
          </LDText>
          <LDButton
            title={formatMessage(messages.shareButton)}
            onClick={share}
            baseTestID="vanity-url-screen.share"
          />
        </LDStack>
      </LDMargin>
    </LDFlex>
  );
}
