import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { readDay } from '@/config/format/readDay';
import type { User } from '@/domain/session/AuthUserProvider';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import type { ClosingAccount } from '@/navigation/routes/account';

interface AccountDeactivationDeletion {
  /** The reason for closing the account, in the words shown; empty until one is picked. */
  reason: string;
  pickReason: (reason: string) => void;
  moreNotes: string;
  setMoreNotes: (notes: string) => void;
  userInfo: ClosingAccount;
}

const describe = (user?: User): ClosingAccount => ({
  name: user?.profile?.name ?? '',
  email: user?.account?.email ?? '',
  avatarSrc: user?.profile?.avatars?.xlImage ?? '',
  ratingAverage: user?.profile?.ratingSummary?.average ?? 0,
  ratingCount: user?.profile?.ratingSummary?.count ?? 0,
  isAutosDealer: user?.profile?.isAutosDealer ?? false,
  joinedDate: LDDateFormatter.formatToMonthAndYear(readDay(user?.profile?.dateJoined)) ?? '',
});

const AccountDeactivationDeletionContext = createContext<AccountDeactivationDeletion>({
  reason: '',
  pickReason: () => {},
  moreNotes: '',
  setMoreNotes: () => {},
  userInfo: describe(),
});

export const useAccountDeactivationDeletionProvider = () => useContext(AccountDeactivationDeletionContext);

/** Shares the reason and the notes between the steps of closing an account. */
export function AccountDeactivationDeletionProvider({ children }: PropsWithChildren) {
  const { user } = useCurrentUser();
  const [reason, pickReason] = useState('');
  const [moreNotes, setMoreNotes] = useState('');
  const value = { reason, pickReason, moreNotes, setMoreNotes, userInfo: describe(user) };
  return <AccountDeactivationDeletionContext value={value}>{children}</AccountDeactivationDeletionContext>;
}
