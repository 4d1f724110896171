import { Concept } from '#/models/Concept';
import { dispensable, flag, many, number, one, settable, text, texts } from '#/utils/model';
import { Media } from './Media';
import { MediaButton } from './MediaButton';
import { MediaOption } from './MediaOption';

/** An image, video or text tile with its links. */
export class Banner extends dispensable('Banner', {
  /** Width and height in proportion, "16:9". */
  aspectRatio: text('aspectRatio', '1:1'),
  /** "VIDEO", or anything else for a picture. */
  bannerType: text('bannerType'),
  bannerTitle: text('bannerTitle'),
  colWidth: number('colWidth', 1),
  componentId: text('componentId'),
  endTime: number('endTime'),
  linkTextList: texts('linkTextList'),
  linkUrl: text('linkUrl'),
  linkUrlText: text('linkUrlText'),
  medias: many(() => Media, 'medias'),
  mediaOption: one(() => MediaOption, 'mediaOption'),
  buttons: many(() => MediaButton, 'buttons'),
  order: number('order'),
  startTime: number('startTime'),
  urlLink: text('urlLink'),
  /** Runs parallel to `linkTextList`. */
  urlLinkList: texts('urlLinkList'),
  concept: one(() => Concept, 'concept', Concept.empty),
  /** The banner's impression was reported. */
  isTrackSent: settable(flag('isTrackSent')),
}) {}
