import { LDProfileGroupFillIcon } from '../icons/LDProfileGroupFillIcon';
import { LDBackgroundContainer } from '../LDBackground';
import { LDMargin } from '../LDMargin';
import { LDStack } from '../LDStack';
import { LDSVG } from '../LDSVG';
import { LDText } from '../LDText';

/** A line about friends who could come along. */
export const AccountInviteFriendsBanner = ({ text }: { text: string }) => (
  <LDBackgroundContainer>
    <LDMargin marginStep={4}>
      <LDStack
        direction="row"
        width="100%"
        height={35}
        axisDistribution="center"
        crossAxisDistribution="center"
        childSeparationStep={4}
      >
        <LDSVG localSVG={LDProfileGroupFillIcon} />
        <LDText textType="primaryBody1" color="link" textAlign="center">
          {text}
        </LDText>
      </LDStack>
    </LDMargin>
  </LDBackgroundContainer>
);
