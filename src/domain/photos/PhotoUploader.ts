interface Photo {
  id: string;
  uri: string;
  /** The server's id of a photo that it has. */
  uuid?: string;
  /** What the log calls it, "photo" by default. */
  name?: string;
}

/** Starts the upload of these files; each answers its own id or fails for itself. */
export type StartUploads = (uris: readonly string[]) => readonly Promise<string>[];

/** Upload key: a photo that was cut or turned has another file, and so is another upload. */
const keyOf = ({ id, uri }: Photo) => `${id} (${uri})`;

/**
 * Uploads photos while their seller goes on. What has arrived keeps its id, wherever the photo moves in the listing;
 * what has failed is tried again the next time that it is asked for.
 */
export class PhotoUploader {
  private readonly ids = new Map<string, string>();
  private readonly running = new Map<string, Promise<void>>();
  private readonly failed = new Set<string>();

  constructor(
    private readonly startUploads: StartUploads,
    private readonly log: (message: string) => void,
  ) {}

  /** Photo ids in order, once nothing is under way any more; none for what couldn't be sent. */
  async upload(photos: readonly Photo[]): Promise<(string | undefined)[]> {
    const missing = photos.filter((photo) => !this.idOf(photo) && !this.running.has(keyOf(photo)));
    if (missing.length) this.start(missing);
    await Promise.all(photos.map((photo) => this.running.get(keyOf(photo))));
    const ids = photos.map((photo) => this.idOf(photo));
    if (missing.length && ids.every(Boolean)) this.log('all uuids acquired');
    return ids;
  }

  private idOf = (photo: Photo) => photo.uuid ?? this.ids.get(keyOf(photo));

  private start(photos: readonly Photo[]) {
    if (photos.some((photo) => this.failed.has(keyOf(photo)))) this.log('retrying photo uploads');
    const uploads = this.startUploads(photos.map(({ uri }) => uri));
    for (const [index, photo] of photos.entries()) {
      this.running.set(keyOf(photo), this.follow(photo, uploads[index]));
    }
  }

  private async follow(photo: Photo, upload: Promise<string> | undefined) {
    const key = keyOf(photo);
    const name = photo.name ?? 'photo';
    try {
      const id = await upload;
      if (id) this.ids.set(key, id);
      this.log(id ? `${name} uuid acquired ${id}` : `no ${name} uuid acquired`);
    } catch (error) {
      this.failed.add(key);
      this.log(`${name} upload failed ${error instanceof Error ? error.message : ''}`);
    } finally {
      this.running.delete(key);
    }
  }
}
