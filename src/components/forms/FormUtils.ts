import { type Schema, ValidationError } from 'yup';
import { ConfigHelper } from '#/config/ConfigHelper';
import { COUNTRIES, countryFacts } from '#/config/countryFacts';
import type { ApiClientErrorDetails } from '#/http/ApiClientError';
import { HybrisErrorTypes } from '#/http/HybrisConstants';
import { DateUtil } from '#/i18n/DateUtil';
import { I18nService } from '#/i18n/I18nService';

/** Messages by field. */
export type FieldErrors = Record<string, string>;

/** A form's `validate`. */
export interface FormCheck<Values> {
  (values: Values): FieldErrors;
  /** The values as the rules have read them, without the blanks around an e-mail address for example. */
  checked(values: Values): Values;
}

/** What ends a submit; the methods of a form or of the helpers that its `onSubmit` gets. */
interface SubmittedForm {
  setStatus(status: { success: boolean }): void;
  setErrors(errors: FieldErrors): void;
  setSubmitting(isSubmitting: boolean): void;
  resetForm(state: object): void;
}

/** The last failing rule of a field tells its message. */
const getErrorsFromValidationError = ({ inner }: ValidationError): FieldErrors =>
  Object.fromEntries(inner.map(({ path, errors }) => [path ?? '', errors[0] ?? '']));

function formatHybrisErrorsToFormErrors(error: unknown): FieldErrors {
  const { details } = (error ?? {}) as { details?: ApiClientErrorDetails };
  const fieldErrors = (details?.errors ?? []).filter(({ type }) => type === HybrisErrorTypes.ValidationError);
  return Object.fromEntries(
    fieldErrors.map(({ subject = '', message = '' }) => [
      subject,
      ConfigHelper.getApiErrorMessagesByError(message),
    ]),
  );
}

const letters = String.raw`a-zA-Z\u0600-\u065F\u066A-\u06EF\u06FA-\u06FF`;
const letter = `[${letters}]`;
const inWord = `[${letters}.',-]`;
const marks = String.raw`[\s.',-]`;

export const FormUtils = {
  /** Two words or more with a letter in each. */
  fullnameRegex: new RegExp(`^${marks}*${letter}${inWord}*\\s${marks}*${letter}(?:${inWord}|\\s)*$`),
  cardNameRegex: /^[a-zA-Z^_ +.'-]+$/,
  numberRegex: /^[1-9][0-9]*$/,
  emailRegex: /^[a-zA-Z0-9._-]+@[a-zA-Z0-9._-]+\.[a-zA-Z]{2,4}$/,
  alphaNumericRegex: /^[a-zA-Z0-9\u0600-\u065F\u066A-\u06EF\u06FA-\u06FF]*$/,
  poboxRegex: /^[0-9]{5}(-[0-9]{4})?$/,
  phoneNumberRegexBah: COUNTRIES.bh.phonePattern,
  phoneNumberRegexQa: COUNTRIES.qa.phonePattern,
  phoneNumberRegex: COUNTRIES.ae.phonePattern,
  addressRegex: /^[#.0-9a-zA-Z\u0600-\u065F\u066A-\u06EF\u06FA-\u06FF\s,'-]{5,}$/,

  /**
   * A form's `validate` from the schema of its values. Start a text field with "", not without a value: a
   * missing value fails the required rule alone.
   */
  validate<Values extends object>(
    schemaOf: (values: Values) => Schema,
    onFailure?: () => void,
  ): FormCheck<Values> {
    const errorsOf = (values: Values): FieldErrors => {
      const schema = schemaOf(values);
      try {
        schema.validateSync(values, { abortEarly: false });
        return {};
      } catch (error) {
        if (!(error instanceof ValidationError)) throw error;
        onFailure?.();
        return getErrorsFromValidationError(error);
      }
    };
    const checked = (values: Values): Values => ({ ...values, ...schemaOf(values).cast(values) });
    return Object.assign(errorsOf, { checked });
  },

  getErrorsFromValidationError,
  formatHybrisErrorsToFormErrors,

  handleFormSuccess(form: SubmittedForm): void {
    form.setStatus({ success: true });
    form.resetForm({});
    form.setSubmitting(false);
  },

  handleFormError(error: unknown, form: SubmittedForm): void {
    form.setSubmitting(false);
    form.setErrors(formatHybrisErrorsToFormErrors(error));
    form.setStatus({ success: false });
  },

  /** What the country calls the two levels of an address. */
  formLabel(countryCode: string): { city: string; state: string } {
    const { cityLabelKey, stateLabelKey } = countryFacts(countryCode);
    return { city: I18nService.t(cityLabelKey), state: I18nService.t(stateLabelKey) };
  },

  /** Whether the month has the chosen day of birth; with no day chosen every month will do. */
  validateDateForMonth: (month: string, form: { values: { dateOfBirthDay?: string } }): boolean =>
    DateUtil.getMaxDateForMonth(month) >= Number(form.values.dateOfBirthDay || -1),

  /** Digits in blocks of five, in India of four; a text with less than one block stays as typed. */
  formatGiftCardNumber(text: string): string {
    const isIndia = ConfigHelper.getRegion().toLowerCase() === 'in';
    const blockSize = isIndia ? 4 : 5;
    const digits = text.replace(/\D/g, '');
    if (digits.length < blockSize) return text;
    return digits.replace(isIndia ? /.{4}(?=.)/g : /.{5}(?=.)/g, '$& ');
  },
};
