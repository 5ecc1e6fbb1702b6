export interface FormFile {
  uri: string;
  type: string;
  name: string;
}

/** A form of files, each under the same field name. Phones read a file when the form is sent. */
export async function fileForm(field: string, files: FormFile[]): Promise<FormData> {
  const form = new FormData();
  // The phone's own form takes a description of the file; the types know only the browser's.
  for (const file of files) form.append(field, file as unknown as Blob);
  return form;
}
