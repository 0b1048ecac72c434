import { useExperiment } from '@/config/experiments/useExperiment';

/** Image search: the parts of it that are switched on. */
export function useImageSearch() {
  const search = useExperiment('explore_image_search_v1').value;
  const upload = useExperiment('explore_shopping_comp_image_upload').value;
  return {
    imageSearchEnabled: search['Image Search'] || upload['Image Search'],
    showPriceOnFeedTiles: search['Price on Feed'] || upload['Price on Feed'],
    imageResolution: Number(search['Image Resolution']),
    cameraRollEnabled: upload.Image_upload,
    activeSearchHighlightEnabled: upload['Highlight Image Search in Active Search'],
    homeHighlightEnabled: upload['Highlight Image Search on Home'],
  };
}
