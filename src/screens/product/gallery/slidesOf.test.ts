import { GalleryImage } from '#/models/GalleryImage';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { slidesOf } from './slidesOf';

/** Each picture's address is its format. */
const entry = (...formats: string[]) =>
  ObjectMapper.deserialize(GalleryImage, {
    images: formats.map((format) => ({
      format,
      url: format,
      mime: format === 'VIDEO' ? 'video/mp4' : 'IMAGE',
    })),
  });
const video = entry('VIDEO');
const square = entry('tvgZoom', 'tvgProduct');
const tall = entry('tvgProductRect', 'tvgZoomRect');

test.each<[string, GalleryImage[], boolean, string[]]>([
  [
    'the page picture goes before the zoom picture',
    [square, tall],
    true,
    ['picture tvgProduct 1 0', 'picture tvgProductRect 1.35 1'],
  ],
  [
    'a video is as tall as the pictures and is not zoomed',
    [video, tall],
    true,
    ['video VIDEO 1.35 0', 'picture tvgProductRect 1.35 0'],
  ],
  ['a video that may not play is left out', [video, square], false, ['picture tvgProduct 1 0']],
  [
    'without a known format a page stays empty',
    [entry('thumbnail'), entry('tvgZoom')],
    true,
    ['picture  1 0', 'picture tvgZoom 1 0'],
  ],
])('%s', (_, entries, isVideoEnabled, expected) => {
  const slides = slidesOf(entries, isVideoEnabled);
  expect(slides.map(({ kind, url, shape, zoomIndex }) => `${kind} ${url} ${shape} ${zoomIndex}`)).toEqual(
    expected,
  );
});
