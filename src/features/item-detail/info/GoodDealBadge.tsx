import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Info } from '@/kit/core/icons/Info';
import { InfoOutlined } from '@/kit/core/icons/InfoOutlined';
import { MyOffers } from '@/kit/core/icons/MyOffers';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Tooltip } from '@/kit/core/tooltip/Tooltip';
import { useAccessibility } from '@/kit/core/useAccessibility';
import { goodDealTooltipMessage, itemInfoMessages } from './itemInfo.messages';

export interface GoodDealBadgeProps {
  onGoodDealBadgePress?: () => void;
  testId?: string;
}

const plain = (parts: ReactNode[]) => parts.join('');

/** Says that an item costs less than similar ones, and why, when pressed. */
export function GoodDealBadge({ onGoodDealBadgePress, testId }: GoodDealBadgeProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { setMessage } = useAccessibility();
  const [isOpen, setIsOpen] = useState(false);

  const toggle = () => {
    onGoodDealBadgePress?.();
    if (!isOpen) setMessage(String(formatMessage(goodDealTooltipMessage, { bold: plain })));
    setIsOpen(!isOpen);
  };

  const explanation = (
    <Text variant="tertiaryBody2" cx={styles.explanation}>
      {formatMessage(goodDealTooltipMessage, {
        bold: (words) => (
          <Text key={plain(words)} variant="tertiaryBody1" color="inherit">
            {words}
          </Text>
        ),
      })}
    </Text>
  );

  return (
    <Tooltip
      open={isOpen}
      onClose={() => setIsOpen(false)}
      title={explanation}
      variant="alert"
      placement="top"
      cx={styles.tooltip}
      testId={testId && `${testId}.tooltip`}
    >
      <ButtonBase
        aria-label={formatMessage(itemInfoMessages.goodDeal)}
        aria-expanded={isOpen}
        hitSlop={8}
        cx={styles.root}
        onClick={toggle}
        testId={testId && `${testId}.goodDealButton`}
      >
        <MyOffers fontSize="small" color="primary" />
        <Text variant="secondaryBody1">{formatMessage(itemInfoMessages.goodDeal)}</Text>
        {isOpen ? <Info fontSize="small" /> : <InfoOutlined fontSize="small" />}
      </ButtonBase>
    </Tooltip>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5), minHeight: 28 },
  tooltip: { maxWidth: 250 },
  explanation: { color: palette.common.white },
}));
