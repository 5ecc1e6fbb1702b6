import type { FormFile } from './file-form';

export type { FormFile } from './file-form';

/** Browsers want the content itself. */
export async function fileForm(field: string, files: FormFile[]): Promise<FormData> {
  const form = new FormData();
  for (const { uri, name, type } of files) {
    const content = await (await fetch(uri)).blob();
    form.append(field, new Blob([content], { type }), name);
  }
  return form;
}
