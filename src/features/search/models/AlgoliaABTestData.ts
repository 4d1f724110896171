/*
 * Stores an experiment's id, variant and index as text, and names the variant only when it is
 * read.
 */
import { model, text } from '#/utils/model';

const variantNames: Readonly<Record<string, string | undefined>> = { 1: 'Control', 2: 'Variant' };

/** The search service's own experiment, when an answer took part in one. */
export class AlgoliaABTestData extends model('AlgoliaABTestData', {
  abTestId: text('abTestId'),
  storedVariant: text('abTestVariantID'),
  indexUsed: text('indexUsed'),
}) {
  constructor({
    abTestId,
    abTestVariantID,
    indexUsed,
  }: { abTestId?: string; abTestVariantID?: string; indexUsed?: string } = {}) {
    super({ abTestId, storedVariant: abTestVariantID, indexUsed });
  }

  /**
   * A stored "1" reads as "Control" and "2" as "Variant"; anything else, or nothing, gives an
   * empty text.
   */
  get abTestVariantID(): string {
    return variantNames[this.storedVariant] ?? '';
  }
}
