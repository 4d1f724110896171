/** What `require` gave for a picture, ready for a picture view. */
export const packagedPicture = <Source>(source: Source): Source => source;
