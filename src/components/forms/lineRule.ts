import { type StringSchema, string } from 'yup';
import { StringUtils } from '#/utils/StringUtils';

/**
 * A line of a form, such as a name or a street. It is checked and sent without the blanks around it, with Latin
 * digits and plain quotes, which a phone's keyboard sets otherwise.
 */
export const lineRule = (): StringSchema<string | undefined> =>
  string().transform((line: unknown) =>
    typeof line === 'string' ? StringUtils.withPlainCharacters(line).trim() : line,
  );
