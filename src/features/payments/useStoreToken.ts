import type { TypedDocumentNode } from '@apollo/client';
import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { AuthScreenContext } from '@/analytics/auth/authNames';
import { ErrorType, getErrorType } from '@/data/errors/ErrorType';
import { AUTH_ERROR_CODE } from '@/data/errors/errorCodes';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { usePresentError } from '@/frame/usePresentError';
import type { MultifactorHeaderInfo } from '@/graphql/generated/schema';
import { type Accepted, useDocumentMutation } from '@/graphql/hooks';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDNavigation } from '@/navigation/LDNavigation';
import type { AccountChallenge } from '@/navigation/routes/accountChallenge';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { paymentsMessages as messages } from './payments.messages';

interface TokenVariables {
  token: string;
  multifactorHeaderInfo?: MultifactorHeaderInfo;
}

/** Stores a card or bank account under a token of the card processor. */
export type StoringMutation<TData> = TypedDocumentNode<TData, TokenVariables>;

/**
 * Has the server store what a token stands for. It may want a one-time code first; the same token is then sent again
 * with each code that is entered.
 */
export function useStoreToken<TData>(
  mutation: StoringMutation<TData>,
  onStored: (data: Accepted<TData>) => void,
) {
  const { formatMessage } = useIntl();
  const { startLoading, stopLoading } = useLoadingState();
  const [store] = useDocumentMutation(mutation, { fetchPolicy: 'no-cache' });
  const presentError = usePresentError();
  /** The latest try, until its end is known: answers get lost. By its token the server finds what it has stored. */
  const undecided = useRef<{ typed: object; token: string }>(undefined);

  async function send(variables: TokenVariables) {
    startLoading(formatMessage(messages.saving));
    try {
      return (await store({ variables })).data;
    } finally {
      stopLoading();
    }
  }

  function askForCode(token: string) {
    let stored: Accepted<TData> | undefined;
    const challenge: AccountChallenge = {
      mfaRequiredTask: async (multifactorHeaderInfo) => {
        stored = await send({ token, multifactorHeaderInfo });
      },
      onCompleted: () => stored && onStored(stored),
      context: AuthScreenContext.DepositMethod,
    };
    LDNavigation.performWhenAvailable(() =>
      LDNavigation.navigateToRoute(LDNavigableRoute.OTPChallenge, challenge),
    );
  }

  /** `typed` is the same record for as long as nothing in it is changed. */
  return async (typed: object, tokenize: () => Promise<string>) => {
    const earlier = undecided.current;
    const token = earlier?.typed === typed ? earlier.token : await tokenize();
    undecided.current = undefined;
    const stored = await send({ token }).catch((error: unknown) => {
      const needsCode = GraphGQLErrorParser(error).code === AUTH_ERROR_CODE.OTP_CHALLENGE;
      if (needsCode || getErrorType(error) === ErrorType.NETWORK_ERROR) undecided.current = { typed, token };
      if (needsCode) askForCode(token);
      else presentError({ error });
    });
    if (stored) onStored(stored);
  };
}
