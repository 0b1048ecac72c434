import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { ACCOUNT_VANITY_URL_CHECK_QUERY } from '@/graphql/generated/vanity-url';
import { useLatestCall } from '@/kit/core/hooks/useLatestCall';
import { findError } from '@/kit/native/validation/findError';
import {
  MaxLengthValidator,
  MinLengthValidator,
  VanityUrlValidator,
} from '@/kit/native/validation/validators';
import { profileLinkMessages as messages } from './profileLink.messages';

const TYPING_PAUSE = 300;
/** On a bad line the button would stay off until somebody changes a good name. */
const ASK_AGAIN_AFTER = 3000;

const validators = [MinLengthValidator(3), MaxLengthValidator(30), VanityUrlValidator];

interface Outcome {
  name: string;
  isAvailable?: boolean;
  error?: string;
  /** The server couldn't be asked. */
  isUnknown?: true;
}

/** Tells at each pause in typing whether the name can be had. */
export function useCheckVanityUrlAvailable() {
  const { formatMessage } = useIntl();
  const client = useApolloClient();
  const [vanityUrl, setText] = useState('');
  const [outcome, setOutcome] = useState<Outcome>({ name: '' });

  async function findOut(name: string): Promise<Outcome> {
    const error = await findError(validators, name);
    if (error) return { name, error };
    const isAvailable = await client
      .query({
        query: ACCOUNT_VANITY_URL_CHECK_QUERY,
        variables: { url: name },
        fetchPolicy: 'network-only',
      })
      .then(
        ({ data }) => data?.vanityUrlCheck?.available ?? undefined,
        () => undefined,
      );
    return isAvailable === undefined
      ? { name, error: formatMessage(messages.unableToVerify), isUnknown: true }
      : { name, isAvailable };
  }

  const { run, cancel } = useLatestCall(findOut);
  const check = useEffectEvent(async () => {
    const latest = await run(vanityUrl);
    if (latest) setOutcome(latest);
  });
  useEffect(() => {
    if (!vanityUrl) return;
    const timer = setTimeout(() => check(), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [vanityUrl]);
  useEffect(() => {
    if (!outcome.isUnknown) return;
    const timer = setTimeout(() => check(), ASK_AGAIN_AFTER);
    return () => clearTimeout(timer);
  }, [outcome]);

  const isChecked = outcome.name === vanityUrl;
  return {
    vanityUrl,
    setVanityUrl(text: string) {
      cancel();
      setText(text);
      if (!text) setOutcome({ name: '' });
    },
    loading: !isChecked,
    /** The error stays while the next name is looked at: it would flicker with each letter. */
    error: outcome.error,
    results: isChecked ? outcome.isAvailable : undefined,
  };
}
