import { useIntl } from 'react-intl';
import { tileMessages as messages } from '@/domain/feed/tile/tile.messages';
import { LDBackground } from '@/kit/native/LDBackground';
import { LDBorder } from '@/kit/native/LDBorder';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDOverlay } from '@/kit/native/LDOverlay';
import { LDText } from '@/kit/native/LDText';

/** The band over the photo of a listing that has been sold. */
export function LDFeedItemSoldLabel({ baseTestID = 'ld' }: { baseTestID?: string }) {
  const { formatMessage } = useIntl();
  return (
    <LDOverlay insetLeftStep={1} insetRightStep={1} insetBottomStep={1}>
      <LDBorder cornerRadius="small" lineWeight="none" hidden grow={1}>
        <LDBackground type="quaternary" />
        <LDMargin marginTopStep={1} marginBottomStep={1} grow={1} axisDistribution="center">
          <LDText
            textType="tertiaryBody2"
            color="primaryAlt"
            textAlign="center"
            baseTestID={`${baseTestID}.sold-banner`}
          >
            {formatMessage(messages.sold)}
          </LDText>
        </LDMargin>
      </LDBorder>
    </LDOverlay>
  );
}
