import type { FilePicker, PickedFile } from '@/platform/filePicker';
import type { Files } from '@/platform/files';

/** What a person chooses: files with their texts, or nothing. */
type Choice = { name: string; text: string }[];

/** Opens the browser's own dialog, unless a scenario has chosen before. */
export class SimulatedFilePicker implements FilePicker {
  private next?: Choice;

  constructor(private readonly files: Files) {}

  /** Answers the next time that the app asks. Without files the person cancels. */
  choose(...choice: Choice): void {
    this.next = choice;
  }

  pick = async (types: string[] = []): Promise<PickedFile[]> => {
    const choice = this.next ?? (await chooseInBrowser(types));
    this.next = undefined;
    if (choice.length === 0) throw new Error('No file was chosen');
    return Promise.all(choice.map((file) => this.copy(file)));
  };

  /** Phones hand the app a copy of the file, too. */
  private async copy({ name, text }: Choice[number]): Promise<PickedFile> {
    const folder = `${this.files.paths.CachesDirectoryPath}/DocumentPicker`;
    const path = `${folder}/${name}`;
    await this.files.mkdir(folder);
    await this.files.writeFile(path, text);
    return { name, uri: `file://${path.split('/').map(encodeURIComponent).join('/')}` };
  }
}

function chooseInBrowser(types: string[]): Promise<Choice> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = types.join();
  return new Promise((resolve, reject) => {
    input.oncancel = () => resolve([]);
    input.onchange = () => {
      const texts = [...(input.files ?? [])].map(async (file) => ({
        name: file.name,
        text: await file.text(),
      }));
      Promise.all(texts).then(resolve, reject);
    };
    input.click();
  });
}
