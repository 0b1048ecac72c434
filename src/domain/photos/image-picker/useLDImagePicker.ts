import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  LDImagePickerAnalyticsController as analytics,
  LDImagePickerLoadingStep as Step,
} from '@/analytics/LDImagePickerAnalyticsController';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { useLatestCall } from '@/kit/core/hooks/useLatestCall';
import type { GridEntry } from '@/kit/native/grid/packGrid';
import { useAppStateActive } from '@/platform/device/appState';
import { CheckResult, LDPermission } from '@/platform/permissions/permissions';
import type { LibraryAlbum, LibraryPhoto } from '@/platform/photos/photoLibrary';
import { LDCameraRoll } from '../LDCameraRoll';

export const PHOTOS_PER_PAGE = 12;

/** A cell of the grid. The one without a photo takes one. */
export interface ImagePickerEntry extends GridEntry {
  photo?: LibraryPhoto;
}

const takePhoto: ImagePickerEntry = {};

interface Shown {
  entries: readonly ImagePickerEntry[];
  /** Cursor of the next page; absent at the end. */
  next?: string;
}

const nothing: Shown = { entries: [] };

/** The phone's photos, page by page: the newest of all, or an album's. */
export function useLDImagePicker(pageSize = PHOTOS_PER_PAGE) {
  const [album, setAlbum] = useState<LibraryAlbum>();
  const [shown, setShown] = useState(nothing);
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState<unknown>();
  const isLoading = useRef(false);
  // Late pages are dropped: they belong to an album that was left.
  const getPhotos = useLatestCall(LDCameraRoll.getPhotos);

  async function loadPage(before: Shown, first: number) {
    let isOvertaken = false;
    isLoading.current = true;
    setLoading(true);
    setError(undefined);
    analytics.track({ photoLoadingStep: Step.Started });
    try {
      const page = await getPhotos.run({ first, after: before.next, albumId: album?.id || undefined });
      isOvertaken = !page;
      if (!page) return;
      const photos = page.edges.map(({ node }): ImagePickerEntry => ({ photo: node.image }));
      const { has_next_page: hasNextPage, end_cursor: end } = page.page_info;
      const entries = [...(before.next ? before.entries : [takePhoto]), ...photos];
      setShown({ entries, next: hasNextPage ? end : undefined });
      const loadedPhotosCount = before.next ? entries.length : photos.length;
      analytics.track({ photoLoadingStep: Step.Done, loadedPhotosCount });
    } catch (cause) {
      setError(cause);
      analytics.track({ photoLoadingStep: Step.Failed });
      LdAnalyticsDebug.logError(cause, 'The photos of the phone could not be read');
      throw cause;
    } finally {
      // The newer load is still under way.
      if (!isOvertaken) {
        isLoading.current = false;
        setLoading(false);
      }
    }
  }
  /** Failures show as `error`. */
  const load = (before: Shown, first: number) => loadPage(before, first).catch(() => undefined);

  const loadAlbum = useEffectEvent(() => {
    setShown(nothing);
    load(nothing, pageSize);
  });
  useEffect(() => loadAlbum(), [album?.id]);

  /** Reloads keep as many photos as were on screen, so that nobody loses their place. */
  const reload = () => load(nothing, Math.max(pageSize, shown.entries.length - 1));
  useAppStateActive(reload);

  const followSharedPhotos = useEffectEvent(reload);
  useEffect(() => {
    let stop: (() => void) | undefined;
    let isGone = false;
    PermissionHelper.checkPermission(LDPermission.PhotoGallery).then(
      (result) => {
        if (result !== CheckResult.LIMITED || isGone) return;
        stop = LDCameraRoll.addListener('photosChanged', () => followSharedPhotos());
      },
      () => undefined,
    );
    return () => {
      isGone = true;
      stop?.();
    };
  }, []);

  return {
    photosFromDevice: shown.entries,
    loading,
    error,
    album,
    setAlbum,
    reload,
    hasMore: Boolean(shown.next),
    loadMore: async () => {
      if (shown.next && !isLoading.current) await loadPage(shown, pageSize);
    },
  };
}
