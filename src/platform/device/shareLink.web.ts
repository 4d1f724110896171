/** A browser without a share sheet copies the link. */
export async function shareLink(title: string, url: string): Promise<void> {
  try {
    await (navigator.share ? navigator.share({ title, url }) : navigator.clipboard.writeText(url));
  } catch (error) {
    if ((error as Error).name !== 'AbortError') throw error;
  }
}
