import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { useState } from 'react';
import { Text } from '@/kit/core/Text';
import { LDPasswordResetConfirm } from './LDPasswordResetConfirm';

/** Passwords: this client takes every one, after a second. */
const client = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  link: new ApolloLink(
    () =>
      new Observable((observer) => {
        const timer = setTimeout(() => {
          observer.next({ data: { resetPasswordConfirm: true } });
          observer.complete();
        }, 1000);
        return () => clearTimeout(timer);
      }),
  ),
});

function Preview() {
  const [isChanged, setIsChanged] = useState(false);
  return (
    <ApolloProvider client={client}>
      <LDPasswordResetConfirm confirmationToken="t0ken" onSuccess={() => setIsChanged(true)} />
      {isChanged && <Text>The password has been changed.</Text>}
    </ApolloProvider>
  );
}

export const preview = { title: 'LDPasswordResetConfirm', Component: Preview };
