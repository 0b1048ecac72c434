/** A photo's file among the app's own copies. */
export interface PhotoFile {
  id: string;
  /** An address that pictures take as their source. */
  path: string;
  /** In pixels. */
  width: number;
  height: number;
}

/** The same file, and how the server knows it. */
export interface UploadedPhoto extends PhotoFile {
  uuid: string;
  location: string;
}

/** What the full-screen camera makes of each photo, whether it was taken or picked. */
export interface CameraPhoto {
  full: PhotoFile;
  /** Has its `uploaded` once the server has it. */
  square: PhotoFile & { uploaded?: UploadedPhoto };
}
