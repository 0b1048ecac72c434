import type { LinkPreviewFragment } from '@/graphql/generated/link-previews';
import type { PreviewCardProps } from './PreviewCard';

interface Options {
  onClick?: (preview: LinkPreviewFragment) => void;
}

/** Makes the card for a link from what the server tells of it; none for a link that it knows too little of. */
export function useTransformLinkPreviewToCardProps({ onClick }: Options = {}) {
  return {
    transformLinkToCard(preview: LinkPreviewFragment | null | undefined): PreviewCardProps | undefined {
      if (!preview?.title || !preview.description) return undefined;
      const { title, description, subtext, postDate, imageUrl, imageOverlayText } = preview;
      return {
        title,
        description,
        subtext: subtext || undefined,
        postDate: postDate || undefined,
        imageUrl: imageUrl || undefined,
        imageOverlayText: imageOverlayText || undefined,
        onClick: onClick && (() => onClick(preview)),
      };
    },
  };
}
