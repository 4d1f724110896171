import { dispensable, flag, many, model, one, required, text } from '#/utils/model';

class ImageUrl extends model('ImageUrl', { url: text('url') }) {}

export class FeatureModuleImage extends model('FeatureModuleImage', {
  key: text('key'),
  value: one(() => ImageUrl, 'value'),
}) {
  get imageUrl(): string {
    return this.value.url;
  }
}

/** A block of the product's story: a picture or video with a text. */
export class FeatureModule extends dispensable('FeatureModule', {
  code: required(text('code')),
  description: text('description'),
  featureStyle: required(text('featureStyle')),
  videoURL: text('videoURL'),
  title: text('title'),
  video: flag('video'),
  images: many(() => FeatureModuleImage, 'images'),
}) {
  get regularImage(): string {
    return this.findImageUrl('featureRegular');
  }
  get mobileImage(): string {
    return this.findImageUrl('featureMobile');
  }
  private findImageUrl(key: string): string {
    const image = this.images.find((candidate) => candidate.key === key) ?? this.images[0];
    return image?.imageUrl ?? '';
  }
}
