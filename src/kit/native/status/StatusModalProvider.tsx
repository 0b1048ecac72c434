import { PortalHost } from '@gorhom/portal';
import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import { PortalHostName } from '../PortalHostName';
import { StatusModal } from './StatusModal';
import type { Status } from './StatusOverlay';
import { statusMessages } from './status.messages';
import { useAreSpinnersHidden } from './useHideSpinners';
import { StatusModalContext, type StatusModalHandle } from './useSetStatusModal';

interface Card {
  /** The `open` call that the card belongs to. */
  owner: symbol;
  variant: Status;
  title: string;
}

const closed: Omit<Card, 'owner'> = { variant: 'loading', title: '' };

export function StatusModalProvider({ children }: { children: ReactNode }) {
  const { formatMessage } = useIntl();
  const [card, setCard] = useState<Card>();
  const isHidden = useAreSpinnersHidden();

  const open = (title: string, hideDelay = 1000): StatusModalHandle => {
    const owner = Symbol(title);
    const change = (next?: Card) => setCard((shown) => (shown?.owner === owner ? next : shown));
    const finish = (variant: 'success' | 'error') => (result?: string) => {
      change({ owner, variant, title: result || formatMessage(statusMessages[variant]) });
      setTimeout(change, hideDelay);
    };
    setCard({ owner, variant: 'loading', title });
    return {
      setStatusModalSuccess: finish('success'),
      setStatusModalError: finish('error'),
      resetStatusModal: () => change(),
    };
  };

  return (
    <StatusModalContext value={open}>
      {children}
      <PortalHost name={PortalHostName.StatusModal} />
      <StatusModal open={card !== undefined && !isHidden} {...(card ?? closed)} />
    </StatusModalContext>
  );
}
