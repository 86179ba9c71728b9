/** A browser gives a picture to the page that asks for it. */
export const returnedPicture = async () => undefined;
