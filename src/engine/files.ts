/** How files of the client come in. Tests put their own in its place. */
export const files = {
  async text(url: string): Promise<string> {
    const answer = await fetch(url);
    if (!answer.ok) throw new Error(`${url}: HTTP ${answer.status}`);
    return answer.text();
  },
  /** Resolves with the picture's size. */
  async image(url: string): Promise<{ width: number; height: number }> {
    const image = document.createElement('img');
    image.src = url;
    await image.decode();
    return { width: image.naturalWidth, height: image.naturalHeight };
  },
};
