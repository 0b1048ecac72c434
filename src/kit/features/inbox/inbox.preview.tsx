import { useState } from 'react';
import type { ViewInstance } from 'react-native';
import { Button } from '@/kit/core/Button';
import type { InboxEntry } from './InboxItem';
import type { InboxTabKind } from './InboxTab';
import { InboxTabs } from './InboxTabs';
import { InboxTabsDropdown } from './InboxTabsDropdown';

const date = new Date(2026, 2, 1);
const messages: InboxEntry[] = [
  { title: 'Anna Miller', body: 'Is the table still there?', unread: true, seen: false, readyToBuy: true },
  { title: 'Ben Carter', body: 'See you at six.', replied: true, leadInfo: true },
].map((entry) => ({
  ...entry,
  id: entry.title,
  variant: 'message',
  date,
  user: { name: entry.title },
}));
const notifications: InboxEntry[] = [
  'seller-rates-buyer',
  'lindora',
  'saved-searches',
  'recommended-items',
  'payments',
  'email-verification',
  'price-drop',
  'certalo',
  'update-settings',
  'warning',
  'referral',
  'new-follower',
  'shipping',
].map((type) => ({
  id: type,
  variant: 'notification',
  type,
  title: type,
  body: 'What has happened',
  date,
  seen: false,
}));
const opener = 'Newest';

function Inbox() {
  const [anchor, setAnchor] = useState<ViewInstance | null>(null);
  const [open, setOpen] = useState(false);
  const [kept, setKept] = useState(messages);
  const tabs = { messages: kept, notifications, onActive: (_tab: InboxTabKind) => undefined };
  return (
    <>
      <Button ref={setAnchor} onClick={() => setOpen(true)}>
        {opener}
      </Button>
      <InboxTabsDropdown
        {...tabs}
        open={open}
        anchorEl={anchor}
        onClose={() => setOpen(false)}
        onViewAll={() => setOpen(false)}
      />
      <InboxTabs
        {...tabs}
        showCheckbox
        onDelete={(gone) => setKept(kept.filter((item) => !gone.includes(item)))}
      />
    </>
  );
}

export const preview = { title: 'Inbox', Component: Inbox };
