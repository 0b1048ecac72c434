import { useIntl } from 'react-intl';
import { tileMessages as messages } from '@/domain/feed/tile/tile.messages';
import { LDBackground } from '@/kit/native/LDBackground';
import { LDBorder } from '@/kit/native/LDBorder';
import { LDOverlay } from '@/kit/native/LDOverlay';
import { LDText } from '@/kit/native/LDText';

/** The band over the photo of a listing that its seller pays to show. */
export function LDFeedItemPromotedLabel({ baseTestID = 'ld' }: { baseTestID?: string }) {
  const { formatMessage } = useIntl();
  return (
    <LDOverlay insetLeftStep={1} insetRightStep={1} insetTopStep={1}>
      <LDBorder cornerRadius="small" lineWeight="none" hidden grow={1} axisDistribution="center">
        <LDBackground type="overlay" />
        <LDText
          textType="tertiaryBody2"
          color="primaryAlt"
          textAlign="center"
          baseTestID={`${baseTestID}.promote-banner`}
        >
          {formatMessage(messages.promoted)}
        </LDText>
      </LDBorder>
    </LDOverlay>
  );
}
