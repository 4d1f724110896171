/** Outside Android the page that wants the camera asks for it by itself. */
export const askForCamera: (title: string, message: string, button: string) => void = () => {};
