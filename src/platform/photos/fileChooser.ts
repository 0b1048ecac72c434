import { File } from 'expo-file-system';

export interface ChosenFile {
  uri: string;
  name: string;
  type: string;
  /** In bytes. */
  size: number;
}

/** Asks the person for a file of these types; nothing is answered when they think better of it. */
export async function chooseFile(types: readonly string[]): Promise<ChosenFile | undefined> {
  const { result } = await File.pickFileAsync({ mimeTypes: [...types] });
  return result ? { uri: result.uri, name: result.name, type: result.type, size: result.size } : undefined;
}
