/** A browser without a share sheet copies the text. */
export async function shareText(text: string): Promise<void> {
  try {
    await (navigator.share ? navigator.share({ text }) : navigator.clipboard.writeText(text));
  } catch (error) {
    if ((error as Error).name !== 'AbortError') throw error;
  }
}
