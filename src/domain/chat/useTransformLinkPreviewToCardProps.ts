import { useIntl } from 'react-intl';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import type { LinkPreviewFragment } from '@/graphql/generated/link-previews';
import { postedSinceMessage } from './linkPreview.messages';
import type { PreviewCardProps } from './PreviewCard';

interface Options {
  onClick?: (preview: LinkPreviewFragment) => void;
}

/** Makes the card for a link from what the server tells of it; none for a link that it knows too little of. */
export function useTransformLinkPreviewToCardProps({ onClick }: Options = {}) {
  const { formatMessage } = useIntl();
  return {
    transformLinkToCard(preview: LinkPreviewFragment | null | undefined): PreviewCardProps | undefined {
      if (!preview?.title || !preview.description) return undefined;
      const { title, description, subtext, postDate, imageUrl, imageOverlayText } = preview;
      const postedSince = LDDateFormatter.formatFromNow(postDate);
      return {
        title,
        description,
        subtext: subtext || (postedSince ? formatMessage(postedSinceMessage, { postedSince }) : undefined),
        imageUrl: imageUrl || undefined,
        imageOverlayText: imageOverlayText || undefined,
        onClick: onClick && (() => onClick(preview)),
      };
    },
  };
}
