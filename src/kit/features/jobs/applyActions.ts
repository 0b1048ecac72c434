import type { MessageDescriptor } from 'react-intl';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { EmailOutlined } from '@/kit/core/icons/EmailOutlined';
import { OpenNewTabOutlined } from '@/kit/core/icons/OpenNewTabOutlined';
import { PhoneOutlined } from '@/kit/core/icons/PhoneOutlined';
import { applyMessages as messages } from './jobs.messages';

/** How people apply to a job; without an action they apply on a website. */
export type ApplyAction = 'email' | 'call' | 'quickApplyLink';

interface ApplyActionLook {
  icon: SvgIconComponent;
  label: MessageDescriptor;
  redirect: MessageDescriptor;
}

const actions: Record<ApplyAction, ApplyActionLook> = {
  email: { icon: EmailOutlined, label: messages.emailNow, redirect: messages.emailRedirect },
  call: { icon: PhoneOutlined, label: messages.callNow, redirect: messages.callRedirect },
  quickApplyLink: {
    icon: OpenNewTabOutlined,
    label: messages.quickApply,
    redirect: messages.linkRedirect,
  },
};

const website = { ...actions.quickApplyLink, label: messages.applyNow };

export const findApplyAction = (actionType?: ApplyAction): ApplyActionLook =>
  actionType ? actions[actionType] : website;
