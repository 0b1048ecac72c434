import { useState } from 'react';
import type { LinkPreviewFragment } from '@/graphql/generated/link-previews';
import { useNavigateToActionPath } from '@/navigation/useNavigateToActionPath';
import { useTransformLinkPreviewToCardProps } from './useTransformLinkPreviewToCardProps';

/** The card for a link in a text that is being written. While the text is looked at again, the last one stays. */
export function useLinkPreviewCard(preview: LinkPreviewFragment | undefined, loading: boolean) {
  const navigateToActionPath = useNavigateToActionPath();
  const { transformLinkToCard } = useTransformLinkPreviewToCardProps({
    onClick: ({ actionPath }) => actionPath && navigateToActionPath(actionPath),
  });
  const [held, setHeld] = useState(preview);
  if (!loading && held !== preview) setHeld(preview);
  return transformLinkToCard(preview) ?? transformLinkToCard(loading ? held : undefined);
}
