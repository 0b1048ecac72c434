import type { EvaluatePurchasePostQuery } from '@/graphql/generated/paid-posting';
import { Link } from '@/kit/core/Link';
import { Text, type TextProps } from '@/kit/core/Text';
import { useWebViewNavigation } from '@/navigation/useWebViewNavigation';

type Overview = NonNullable<NonNullable<EvaluatePurchasePostQuery['evaluatePurchasePost']>['overview']>;

export type FeeDescription = NonNullable<Overview['description']>;

/** Why a post costs a fee, with the page that tells more. */
export function PaywallDescription({
  description: { text, link },
  ...props
}: TextProps & { description: FeeDescription }) {
  const { navigateToWebView } = useWebViewNavigation();
  const url = link?.text && link.href;
  return (
    <Text {...props}>
      {text}
      {url ? (
        <>
          {' '}
          <Link variant="inherit" onClick={() => navigateToWebView({ url })}>
            {link.text}
          </Link>
        </>
      ) : null}
    </Text>
  );
}
