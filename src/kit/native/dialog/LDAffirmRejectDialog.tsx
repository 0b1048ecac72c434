import { type ReactNode, useState } from 'react';
import { Question } from '@/kit/core/dialog/Question';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { type LocalSVGSource, resizeIcon } from '../icons/createLDIcon';
import { LDButton } from '../LDButton';
import { LDSVG } from '../LDSVG';
import { LDDialog } from './LDDialog';

export interface LDAffirmRejectDialogProps {
  title: string;
  body?: string;
  icon?: LocalSVGSource | SvgIconComponent;
  /** Guide shown under the body. */
  extraGuide?: ReactNode;
  affirmText: string;
  /** Title of the second button; without it there is none. */
  rejectText?: string;
  onAffirm: () => void;
  onReject?: () => void;
  /** Keeps the first button busy from its first press on, for a dialog that stays until something is done. */
  setLoadingOnSuccess?: boolean;
  baseTestID?: string;
}

const ICON = { width: 48, height: 48 };

/** A question with two answers, or a notice with one. */
export function LDAffirmRejectDialog({
  title,
  body,
  icon: Icon,
  extraGuide,
  affirmText,
  rejectText,
  onAffirm,
  onReject,
  setLoadingOnSuccess = false,
  baseTestID = 'ucl',
}: LDAffirmRejectDialogProps) {
  const [isBusy, setIsBusy] = useState(false);
  const affirm = () => {
    setIsBusy(setLoadingOnSuccess);
    onAffirm();
  };
  const testID = `${baseTestID}.affirm-reject-dialog`;
  return (
    <LDDialog testId={testID}>
      <Question
        title={title}
        body={body}
        icon={Icon && ('SVG' in Icon ? <LDSVG localSVG={resizeIcon(Icon, 48)} /> : <Icon cx={ICON} />)}
        buttons={[
          rejectText && (
            <LDButton
              key="reject"
              title={rejectText}
              buttonType="tertiary"
              onClick={onReject}
              baseTestID={`${testID}.reject`}
            />
          ),
          <LDButton
            key="affirm"
            title={affirmText}
            loading={isBusy}
            isFinal
            onClick={affirm}
            baseTestID={`${testID}.affirm`}
          />,
        ]}
        testId={testID}
      >
        {extraGuide}
      </Question>
    </LDDialog>
  );
}
