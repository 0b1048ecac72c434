import { resizeIcon } from '@/kit/native/icons/createLDIcon';
import { LDShippingTruckFill } from '@/kit/native/icons/LDShippingTruckFill';
import { LDBackground } from '@/kit/native/LDBackground';
import { LDBorder } from '@/kit/native/LDBorder';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDOverlay } from '@/kit/native/LDOverlay';
import { LDSVG } from '@/kit/native/LDSVG';

const truck = resizeIcon(LDShippingTruckFill, 12);

/** The truck over the photo of a listing that its seller sends. */
export const LDFeedItemShippingLabel = ({ baseTestID = 'ld' }: { baseTestID?: string }) => (
  <LDOverlay insetLeftStep={1} insetRightStep={1} insetBottomStep={1}>
    <LDBorder
      cornerRadius="small"
      lineWeight="none"
      hidden
      crossAxisDistribution="center"
      testID={`${baseTestID}.shipping-banner`}
    >
      <LDBackground type="trust" />
      <LDMargin marginLeftStep={1} marginRightStep={1} marginTopStep={0.5} marginBottomStep={0.5}>
        <LDSVG localSVG={truck} tint="alwaysLight" baseTestID={`${baseTestID}.truck-icon`} />
      </LDMargin>
    </LDBorder>
  </LDOverlay>
);
