import { dispensable, flag, many, model, required, text } from '#/utils/model';

export class FeatureValue extends model('FeatureValue', { value: required(text('value')) }) {}

export class Feature extends dispensable('Feature', {
  code: required(text('code')),
  name: required(text('name')),
  comparable: required(flag('comparable')),
  range: required(flag('range')),
  featureValues: required(many(() => FeatureValue, 'featureValues')),
}) {}

/** A group of product features. */
export class Classification extends dispensable('Classification', {
  code: required(text('code')),
  features: required(many(() => Feature, 'features')),
}) {}
