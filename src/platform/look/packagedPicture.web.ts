interface Source {
  uri: string;
  width: number;
  height: number;
}

/** The bundler names the address without the pixel density, the file with it. */
export const packagedPicture = ({ uri, width, height }: Source): Source => ({
  uri: uri.replace(/(@3x)?(\.\w+)$/, '@3x$2'),
  width,
  height,
});
