/** A photo's file among the app's own copies. */
export interface PhotoFile {
  id: string;
  /** Address of the file, which pictures take as their source. */
  path: string;
  /** Size in pixels. */
  width: number;
  height: number;
}

/** Uploaded photo: the same file, and how the server knows it. */
export interface UploadedPhoto extends PhotoFile {
  uuid: string;
  location: string;
}

/** Camera photo, whether it was taken or picked: what the full-screen camera makes of it. */
export interface CameraPhoto {
  full: PhotoFile;
  /** The photo's square; has its `uploaded` once the server has it. */
  square: PhotoFile & { uploaded?: UploadedPhoto };
}
