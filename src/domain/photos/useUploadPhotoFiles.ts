import { useRef } from 'react';
import { explainNotSent } from './explainNotSent';
import type { SinglePhotoUploader } from './LDSinglePhotoUploader';
import { isRefusal, useStartPhotoUploads } from './useStartPhotoUploads';

/**
 * For photos that are of use only together: answers their ids in the same order, or an error that names those which
 * couldn't be sent. Another call for the same photos sends only these.
 */
export function useUploadPhotoFiles(uploader?: SinglePhotoUploader) {
  const startPhotoUploads = useStartPhotoUploads(uploader);
  const arrived = useRef(new Map<string, string>());

  return async function uploadPhotoFiles(uris: readonly string[]): Promise<string[]> {
    const known = arrived.current;
    arrived.current = new Map();
    const uploads = startPhotoUploads(uris.filter((uri) => !known.has(uri)));
    const results = await Promise.allSettled(uris.map((uri) => known.get(uri) ?? uploads.shift() ?? ''));

    const failed = results.flatMap(({ status }, index) => (status === 'rejected' ? [index] : []));
    const ids = results.map((result) => (result.status === 'fulfilled' ? result.value : ''));
    if (failed.length === 0) return ids;

    for (const [index, uri] of uris.entries()) if (ids[index]) arrived.current.set(uri, ids[index]);
    const refusal = results.find((result) => result.status === 'rejected' && isRefusal(result.reason));
    throw refusal?.status === 'rejected' ? refusal.reason : explainNotSent(failed, uris.length);
  };
}
