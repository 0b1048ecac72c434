const MOST_PICTURES = 1500;

/** Keeps the pictures that were asked for last. Several requests for a new one wait for the same drawing. */
export class PictureCache {
  private readonly pictures = new Map<string, Promise<Buffer>>();

  get(key: string, draw: () => Promise<Buffer>): Promise<Buffer> {
    const picture = this.pictures.get(key) ?? draw();
    this.pictures.delete(key);
    this.pictures.set(key, picture);
    picture.catch(() => this.pictures.delete(key));
    const [oldest] = this.pictures.keys();
    if (oldest !== undefined && this.pictures.size > MOST_PICTURES) this.pictures.delete(oldest);
    return picture;
  }
}
