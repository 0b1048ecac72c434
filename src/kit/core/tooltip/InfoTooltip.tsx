import { useIntl } from 'react-intl';
import { InfoOutlined } from '../icons/InfoOutlined';
import { Toggletip, type ToggletipProps } from './Toggletip';
import { tooltipMessages } from './tooltip.messages';

type InfoTooltipProps = Pick<ToggletipProps, 'text' | 'placement' | 'onOpened' | 'testId'>;

/** Explains the heading or number beside it. */
export const InfoTooltip = ({ placement = 'bottom', testId, ...props }: InfoTooltipProps) => (
  <Toggletip
    {...props}
    icon={<InfoOutlined fontSize="small" color="secondary" />}
    label={useIntl().formatMessage(tooltipMessages.info)}
    size={32}
    placement={placement}
    testId={testId && `${testId}.tooltip`}
    buttonTestId={testId && `${testId}.info`}
  />
);
