import { model, required, text } from '#/utils/model';

export class SizeGuide extends model('SizeGuide', {
  /** An HTML document. The key is spelt as the backend sends it. */
  sizeGuideText: required(text('sizeGudideText')),
}) {}
