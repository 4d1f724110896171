declare module 'subset-font' {
  export default function subsetFont(
    font: Buffer,
    letters: string,
    options?: {
      targetFormat?: 'truetype' | 'woff2';
      noHinting?: boolean;
      preserveNameIds?: readonly number[];
    },
  ): Promise<Buffer>;
}
