/*
 * Maps the required core facts of a recommended product, with its further properties in a nested
 * model made up of lists of texts.
 */
import { model, number, one, required, text, texts } from '#/utils/model';
import { RecommendationProperties } from './RecommendationProperties';

export class RecommendationMetadata extends model('RecommendationMetadata', {
  link: required(text('link')),
  name: required(text('name')),
  picture: required(text('picture')),
  price: required(number('price', -1)),
  properties: required(one(() => RecommendationProperties, 'properties')),
  tags: required(texts('tags')),
}) {}
