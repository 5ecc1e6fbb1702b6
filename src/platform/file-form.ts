export interface FormFile {
  uri: string;
  type: string;
  name: string;
}

/** Form data with files, each under the same field name. Phones read a file when the form is sent. */
export async function fileForm(field: string, files: FormFile[]): Promise<FormData> {
  const form = new FormData();
  // React Native's form data takes a description of the file; the types only know the browser's.
  for (const file of files) form.append(field, file as unknown as Blob);
  return form;
}
