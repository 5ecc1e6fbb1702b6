/** The aspect ratio of a YouTube video, from its public oEmbed description. On any failure the result is empty. */
export async function getVideoFormats(videoId: string): Promise<{ width: number; height: number }[]> {
  try {
    const url = encodeURIComponent(`https://www.youtube.com/watch?v=${videoId}`);
    const { width, height } = await (await fetch(`https://www.youtube.com/oembed?format=json&url=${url}`)).json();
    return width > 0 && height > 0 ? [{ width, height }] : [];
  } catch {
    return [];
  }
}
