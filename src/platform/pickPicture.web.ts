import type { PickedPicture } from './pickPicture';

/** A file whose type the browser doesn't know, as an iPhone's photo at a computer, is the form's to refuse. */
export function pickPicture() {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = 'image/*';
  input.hidden = true;
  // Outside the page, some browsers forget it while the member chooses.
  document.body.append(input);
  return new Promise<PickedPicture | undefined>((resolve) => {
    input.onchange = () => {
      const file = input.files?.[0];
      resolve(file && { uri: URL.createObjectURL(file), name: file.name, type: file.type });
    };
    input.oncancel = () => resolve(undefined);
    input.click();
  }).finally(() => input.remove());
}
