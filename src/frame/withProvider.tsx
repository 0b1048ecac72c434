import type { ComponentType, PropsWithChildren } from 'react';

/** The screen, always drawn inside the given provider. */
export const withProvider =
  <Props extends object>(Screen: ComponentType<Props>, Provider: ComponentType<PropsWithChildren>) =>
  (props: Props) => (
    <Provider>
      <Screen {...props} />
    </Provider>
  );
