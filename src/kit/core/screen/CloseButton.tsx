import { useIntl } from 'react-intl';
import { commonActions } from '../dialog/commonActions.messages';
import { CloseOutlined } from '../icons/CloseOutlined';
import { ActionIcon, type ActionIconProps } from './ActionIcon';

/** The cross at the end of a header. Like `BackButton` it does nothing by itself. */
export function CloseButton(props: Omit<ActionIconProps, 'align' | 'aria-label' | 'children'>) {
  const { formatMessage } = useIntl();
  return (
    <ActionIcon leadsBack {...props} align="right" aria-label={formatMessage(commonActions.close)}>
      <CloseOutlined />
    </ActionIcon>
  );
}
