import type { ReactNode } from 'react';
import { LDActionRightChevron } from '@/kit/native/icons/LDActionRightChevron';
import { LDClickableHighlight } from '@/kit/native/LDClickableHighlight';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDStack } from '@/kit/native/LDStack';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';

interface LinkedRowProps {
  picture: ReactNode;
  title: string | null | undefined;
  subtitle?: string;
  onClick: () => void;
  testID: string;
}

/** An item or a person, whose page a press opens. */
export const LinkedRow = ({ picture, title, subtitle, onClick, testID }: LinkedRowProps) => (
  <LDClickableHighlight underlayColor="crystalPressed" testID={testID} onClick={onClick}>
    <LDMargin marginStep={4}>
      <LDStack direction="row" grow={1} childSeparationStep={4} crossAxisDistribution="center">
        {picture}
        <LDStack direction="column" grow={1} basis={0}>
          <LDText textType="primaryBody1">{title}</LDText>
          {subtitle && (
            <LDText textType="secondaryBody2" color="secondary">
              {subtitle}
            </LDText>
          )}
        </LDStack>
        <LDSVG localSVG={LDActionRightChevron} tint="secondary" />
      </LDStack>
    </LDMargin>
  </LDClickableHighlight>
);
