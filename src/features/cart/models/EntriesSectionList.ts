import { Concept } from '#/models/Concept';
import { many, model, one, required } from '#/utils/model';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { Entries } from './Entries';

/** The lines of one brand. */
export class EntriesSectionList extends model('EntriesSectionList', {
  data: required(many(() => Entries, 'data')),
  concept: required(one(() => Concept, 'concept')),
}) {
  /** Copies of the lines, brand by brand in the order in which the brands first appear. */
  static group(entries: readonly Entries[], conceptOf: (entry: Entries) => Concept): EntriesSectionList[] {
    const sections = new Map<string, { concept: Concept; data: Entries[] }>();
    for (const entry of entries.map(ObjectMapper.copy)) {
      const concept = conceptOf(entry);
      const section = sections.get(concept.code) ?? { concept, data: [] };
      section.data.push(entry);
      sections.set(concept.code, section);
    }
    return Array.from(sections.values(), (section) => new EntriesSectionList(section));
  }
}
