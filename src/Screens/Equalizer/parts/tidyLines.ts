/** Some descriptions of presets have blanks round their line breaks, which would indent a line. */
export const tidyLines = (text = ''): string => text.replace(/ *\n */g, '\n');
