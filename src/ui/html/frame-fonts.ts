/** The font faces for pages in frames. On phones these show the system's font, as the app's own is no file there. */
export const useFrameFonts = (): string | undefined => '';
