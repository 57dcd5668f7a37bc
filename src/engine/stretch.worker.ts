// Draws pictures at other heights beside the page: a large one takes a phone as long as a whole screen.

/** A picture whose upper and lower borders keep their heights. All count in its own pixels. */
export interface Stretched {
  url: string;
  height: number;
  top: number;
  bottom: number;
}

addEventListener('message', async ({ data, ports: [answer] }: MessageEvent<Stretched>) => {
  const { url, height, top, bottom } = data;
  const picture = await createImageBitmap(await read(url));
  const { width } = picture;
  const canvas = new OffscreenCanvas(width, height);
  const context = canvas.getContext('2d')!;
  const draw = (from: number, size: number, to: number, newSize: number) =>
    context.drawImage(picture, 0, from, width, size, 0, to, width, newSize);
  draw(0, top, 0, top);
  draw(top, picture.height - top - bottom, top, height - top - bottom);
  draw(picture.height - bottom, bottom, height - bottom, bottom);
  answer.postMessage(URL.createObjectURL(await canvas.convertToBlob()));
});

/** Pictures of atlases bring their data in the address. A strict page may not fetch these. */
async function read(url: string): Promise<Blob> {
  const data = url.split(';base64,')[1];
  if (!data) return (await fetch(url)).blob();
  return new Blob([Uint8Array.from(atob(data), char => char.charCodeAt(0))]);
}
