import type { ReactNode } from 'react';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDSpacerFlex } from '@/kit/native/LDSpacer';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';

interface InfoRowProps {
  leftText: string;
  rightText: string;
  bold?: boolean;
  /** Content before the right text. */
  children?: ReactNode;
  /** Separator: a line below. */
  separator?: boolean;
  /** Selectable: the right text can be copied. */
  selectable?: boolean;
  baseTestID?: string;
}

/** Info row: what something is, and how much or when. */
export function InfoRow({
  leftText,
  rightText,
  bold = false,
  children,
  separator = false,
  selectable = false,
  baseTestID,
}: InfoRowProps) {
  const textType = bold ? 'primaryBody1' : 'primaryBody2';
  return (
    <>
      <LDStack direction="row" crossAxisDistribution="center" childSeparationStep={2}>
        <LDText textType={textType} baseTestID={baseTestID && `${baseTestID}LeftText`}>
          {leftText}
        </LDText>
        <LDSpacerFlex />
        {children}
        <LDText
          textType={textType}
          selectable={selectable}
          baseTestID={baseTestID && `${baseTestID}RightText`}
        >
          {rightText}
        </LDText>
      </LDStack>
      {separator && (
        <LDMargin direction="column" marginTopStep={4} marginBottomStep={2}>
          <LDSeparator />
        </LDMargin>
      )}
    </>
  );
}
