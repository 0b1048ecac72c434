/** The app's files, all of them photos, and the folders that they lie in. */
import { answers } from './answers.mjs';
import { reach, untilOnline } from './network.mjs';
import { SharedObject } from './sharedObject.mjs';

const { host } = globalThis;
const disk = host.kept.get('disk');

/** iPhones move the app's folders with each update: here one comes before every start. */
const home = {
  android: 'file:///data/user/0/test.lindora.app/',
  ios: `file:///var/mobile/Containers/Data/Application/${host.randomUUID().toUpperCase()}/`,
}[host.os];
const [documents, cache] = { android: ['files/', 'cache/'], ios: ['Documents/', 'Library/Caches/'] }[host.os];
for (const folder of [documents, cache]) disk.set(folder.slice(0, -1), {});

const keyOf = (uri) => {
  if (!uri.startsWith(home)) throw new Error(`Missing permission for accessing the file: ${uri}`);
  return uri.slice(home.length).replace(/\/$/, '');
};

const folderOf = (key) => key.replace(/\/?[^/]*$/, '');

const within = (key) => [...disk.keys()].filter((other) => other === key || other.startsWith(`${key}/`));

export const readPhoto = (uri) => (uri.startsWith(home) ? disk.get(keyOf(uri)) : undefined);

/** Keeps a photo as the packages do that hand over files. */
export const writeToCache = (folder, photo, ending = 'jpg') => {
  const key = `${cache}${folder}/${host.randomUUID()}.${ending}`;
  disk.set(folderOf(key), {});
  disk.set(key, photo);
  return home + key;
};

class FileSystemPath extends SharedObject {
  constructor(uri) {
    super();
    this.uri = uri;
  }
  validatePath() {}
  get exists() {
    return disk.has(keyOf(this.uri));
  }
  delete() {
    if (!this.exists) throw new Error(`Unable to delete file or directory: uri '${this.uri}' does not exist`);
    for (const key of within(keyOf(this.uri))) disk.delete(key);
  }
  moveSync(destination, { overwrite = false } = {}) {
    const [from, to] = [keyOf(this.uri), keyOf(destination.uri)];
    if (!disk.has(from)) throw new Error(`The file '${this.uri}' does not exist`);
    if (!disk.has(folderOf(to))) throw new Error('The destination path does not exist');
    if (disk.has(to) && !overwrite) throw new Error('The destination already exists');
    disk.set(to, disk.get(from));
    disk.delete(from);
    this.uri = destination.uri;
  }
}

class FileSystemFile extends FileSystemPath {}

class FileSystemDirectory extends FileSystemPath {
  create({ intermediates = false, idempotent = false } = {}) {
    const key = keyOf(this.uri);
    if (disk.has(key) && !idempotent)
      throw new Error('Unable to create file or directory: it already exists');
    if (!disk.has(folderOf(key)) && !intermediates) {
      throw new Error('Unable to create file or directory: parent directory does not exist');
    }
    for (let folder = key; !disk.has(folder); folder = folderOf(folder)) disk.set(folder, {});
  }
}

class FileSystemUploadTask extends SharedObject {
  async start(url, file, { httpMethod, headers }) {
    const photo = readPhoto(file.uri);
    if (!photo) throw new Error(`The file '${file.uri}' does not exist`);
    // An iPhone hands the photo to the system, which sends it once there is a connection, for days if need be.
    if (host.os === 'ios') await untilOnline();
    const answer = await reach(url, {
      method: httpMethod,
      headers: headers ?? {},
      body: await host.drawPhoto(photo),
    });
    return { status: answer.status, headers: Object.fromEntries(answer.headers), body: await answer.text() };
  }
  cancel() {}
}

export const FileSystem = answers({
  documentDirectory: home + documents,
  cacheDirectory: home + cache,
  FileSystemFile,
  FileSystemDirectory,
  FileSystemUploadTask,
  FileSystemDownloadTask: SharedObject,
  FileSystemWatcher: SharedObject,
});
