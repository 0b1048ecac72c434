import { type Ref, useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { useIsDesktop } from '@/kit/core/hooks/useMediaQuery';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { Spinner } from '@/kit/core/Spinner';
import { Tab, TabList, TabPanel, TabPanels, Tabs } from '@/kit/core/tabs/Tabs';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { InboxEntry } from './InboxItem';
import { InboxLabel } from './InboxLabel';
import { InboxTab, type InboxTabKind, type InboxTabProps } from './InboxTab';
import { InboxTabEmpty } from './InboxTabEmpty';
import { inboxTabsMessages as messages } from './inboxTabs.messages';

export interface InboxTabsProps
  extends Pick<
    InboxTabProps,
    'isDropdown' | 'showCheckbox' | 'onItemClick' | 'onDelete' | 'RightAction' | 'testId'
  > {
  id?: string;
  /** First tab shown; by default the one in which something is new. */
  active?: InboxTabKind;
  messages: readonly InboxEntry[];
  notifications: readonly InboxEntry[];
  /** Called with each tab that is shown, also the first. */
  onActive: (tab: InboxTabKind) => void;
  loading?: boolean;
  ref?: Ref<ViewInstance>;
}

const kinds = ['messages', 'notifications'] as const;

const parts = {
  messages: {
    name: 'Messages',
    label: messages.labelForMessages,
    header: messages.noMessagesHeader,
    text: messages.noMessagesText,
  },
  notifications: {
    name: 'Notifications',
    label: messages.labelForNotifications,
    header: messages.noNotificationsHeader,
    text: messages.noNotificationsText,
  },
};

const hasNew = (items: readonly InboxEntry[]) => items.some(({ seen }) => seen === false);

/** Conversations and notifications. A dot marks the tab in which something is new, until it is opened. */
export function InboxTabs({
  id = 'InboxTabs',
  active: start,
  onActive,
  loading = false,
  RightAction,
  testId,
  ref,
  ...props
}: InboxTabsProps) {
  const styles = useStyles();
  const isDesktop = useIsDesktop();
  const { formatMessage } = useIntl();
  const [dots, setDots] = useState(() => ({
    messages: hasNew(props.messages),
    notifications: hasNew(props.notifications),
  }));
  const [active, setActive] = useState<InboxTabKind>(
    start ?? (dots.messages || !dots.notifications ? 'messages' : 'notifications'),
  );

  const open = useStableCallback((tab: InboxTabKind) => {
    setDots({ ...dots, [tab]: false });
    onActive(tab);
  });
  useEffect(() => open(active), [active, open]);

  return (
    <Tabs
      ref={ref}
      id={id}
      defaultIndex={kinds.indexOf(active)}
      onChange={(index) => setActive(index === 0 ? 'messages' : 'notifications')}
      testId={testId}
      cx={isDesktop && !props.isDropdown && styles.framed}
    >
      <TabList>
        {kinds.map((kind) => (
          <Tab
            key={kind}
            label={
              <InboxLabel
                labelText={formatMessage(parts[kind].label)}
                newIndicator={dots[kind]}
                isActive={kind === active}
              />
            }
            cx={styles.tab}
            testId={testId && `${testId}${parts[kind].name}Tab`}
          />
        ))}
      </TabList>
      {loading ? (
        <Box cx={styles.loading} testId={testId && `${testId}Spinner`}>
          <Spinner size={35} />
        </Box>
      ) : (
        <TabPanels>
          {kinds.map((kind) => (
            <TabPanel key={kind}>
              {props[kind].length > 0 ? (
                <InboxTab
                  {...props}
                  id={id}
                  tab={kind}
                  items={props[kind]}
                  RightAction={kind === 'messages' ? RightAction : undefined}
                  testId={testId && testId + parts[kind].name}
                />
              ) : (
                <InboxTabEmpty
                  header={formatMessage(parts[kind].header)}
                  text={formatMessage(parts[kind].text)}
                  testId={testId && testId + parts[kind].name}
                />
              )}
            </TabPanel>
          ))}
        </TabPanels>
      )}
    </Tabs>
  );
}

const useStyles = makeStyles(({ palette, shape, spacing }) => ({
  framed: { borderWidth: 1, borderColor: palette.divider, borderRadius: shape.borderRadius },
  tab: { minHeight: spacing(7) },
  loading: { alignItems: 'center', padding: spacing(3) },
}));
