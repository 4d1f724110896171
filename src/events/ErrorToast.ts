interface ErrorMessage {
  readonly title: string;
  readonly message?: string;
}

let show: (error: ErrorMessage) => void = () => undefined;

/** Tells the shopper what failed, for the rooms below the components; the root hands the toast in. */
export const ErrorToast = {
  use: (next: typeof show): void => {
    show = next;
  },
  show: (error: ErrorMessage): void => show(error),
};
