import { useRef } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { HIGH_INTENT_BUYER, LEAD_INFO } from '@/data/transforms/visualTags';
import { Box } from '@/kit/core/Box';
import { type LocalSVGSource, resizeIcon } from '../icons/createLDIcon';
import { LDAlertHelpLine } from '../icons/LDAlertHelpLine';
import { LDCarBuyerProfileIcon } from '../icons/LDCarBuyerProfileIcon';
import { LDLightningBoltIcon } from '../icons/LDLightningBoltIcon';
import { LDStack } from '../LDStack';
import { LDSVG } from '../LDSVG';
import { LDText } from '../LDText';
import { useTooltip } from '../tooltip/useTooltip';
import { chatTagMessages as messages } from './chatTags.messages';

export interface VisualTag {
  /** Kind of tag; unknown ones aren't shown. */
  tag: string | null;
  type: string | null;
  displayText: string | null;
}

export const CHAT_TOOLTIP_TAG_MAP = new Map<
  string | null,
  { icon: LocalSVGSource; tooltip?: MessageDescriptor }
>([
  [LEAD_INFO, { icon: LDCarBuyerProfileIcon }],
  [HIGH_INTENT_BUYER, { icon: LDLightningBoltIcon, tooltip: messages.readyToBuy }],
]);

interface LDDiscussionVisualTagItemProps {
  tag: VisualTag;
  baseTestID?: string;
}

export function LDDiscussionVisualTagItem({ tag, baseTestID = 'ucl' }: LDDiscussionVisualTagItemProps) {
  const { formatMessage } = useIntl();
  const { showTooltip } = useTooltip();
  const anchor = useRef<ViewInstance>(null);
  const look = CHAT_TOOLTIP_TAG_MAP.get(tag.tag);
  if (!look) return null;
  const { icon, tooltip } = look;

  function explain() {
    if (anchor.current && tooltip) {
      showTooltip({
        clickComponent: anchor.current,
        content: formatMessage(tooltip),
        tryAlignCenter: true,
      });
    }
  }

  return (
    <LDStack direction="row" childSeparationStep={1} crossAxisDistribution="center">
      <LDSVG localSVG={icon} baseTestID={baseTestID} />
      <LDText textType="tertiaryBody1" baseTestID={`${baseTestID}.discussion-tag`}>
        {tag.displayText}
      </LDText>
      {tooltip && (
        <Box ref={anchor} collapsable={false}>
          <LDSVG
            localSVG={resizeIcon(LDAlertHelpLine, 16)}
            tint="secondary"
            accessibilityLabel={formatMessage(messages.explain)}
            baseTestID={baseTestID}
            onPress={explain}
          />
        </Box>
      )}
    </LDStack>
  );
}
