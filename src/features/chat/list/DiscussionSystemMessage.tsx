import { useLogOnce } from '@/analytics/useLogOnce';
import type { SystemCTA, SystemItem } from '@/data/transforms/chatRows';
import { useChatAnalytics } from '../header/useChatAnalytics';
import { SystemMessage, type SystemMessageProps } from '../messages/SystemMessage';
import { findAndFormatPhoneNumber } from './findAndFormatPhoneNumber';

interface DiscussionSystemMessageProps extends Pick<SystemMessageProps, 'cx' | 'testId'> {
  item: SystemItem;
}

export function DiscussionSystemMessage({ item, ...props }: DiscussionSystemMessageProps) {
  const { logShowSystemMessage, logClickSystemMessage } = useChatAnalytics();
  const { id, primaryCTA, secondaryCTA, body, ...content } = item;
  useLogOnce(() => {
    for (const action of [primaryCTA, secondaryCTA]) {
      if (action) logShowSystemMessage(action.text, action.actionPath);
    }
  }, id);

  const logged = (action: SystemCTA | undefined) =>
    action && {
      ...action,
      onClick: () => {
        logClickSystemMessage(action.text, action.actionPath);
        action.onClick();
      },
    };
  return (
    <SystemMessage
      {...props}
      {...content}
      body={findAndFormatPhoneNumber(body)}
      primaryCTA={logged(primaryCTA)}
      secondaryCTA={logged(secondaryCTA)}
    />
  );
}
