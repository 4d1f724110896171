import { type FormikConfig, type FormikErrors, type FormikValues, useFormik } from 'formik';
import { useCallback, useEffect, useRef, useState } from 'react';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { useIsOpen } from '../hooks/useIsOpen';
import type { Fault } from './FormHandle';
import type { FormCheck } from './FormUtils';
import { showFirstFault } from './showFirstFault';

/** Counts requests: each is answered after the draw that follows it, several of one moment together. */
function useRequest(answer: () => void): () => void {
  const [count, setCount] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a request is answered, not a new answer
  useEffect(() => {
    if (count > 0) answer();
  }, [count]);
  return useCallback(() => setCount((current) => current + 1), []);
}

interface Config<Values> extends FormikConfig<Values> {
  validate: FormCheck<Values>;
  /** Under a spinner no field takes the focus: the first fault is shown when it has gone. */
  isCovered?: boolean;
}

/**
 * The state of one form. Formik itself checks the values of the last draw, so a field that was set a moment ago,
 * together with another one, would still show "required"; and it sends as often as it is told to. Here values are
 * checked and sent once they are drawn, a form that is being sent is not sent again, and what is sent is what passed.
 * One that is refused shows its first fault.
 */
export function useForm<Values extends FormikValues>(config: Config<Values>) {
  const { validate, onSubmit } = config;
  const form = useFormik({
    ...config,
    onSubmit: (values, helpers) => onSubmit(validate.checked(values), helpers),
  });
  const { setFieldValue, setFieldTouched } = form;
  // Formik's own check draws the form twice more. In a promise, a rule that throws does not take the screen down.
  const requestCheck = useRequest(() => {
    Promise.resolve(form.values).then((values) => form.setErrors(validate(values) as FormikErrors<Values>));
  });
  const [faults] = useState(() => new Set<Fault>());
  const { submitCount, isSubmitting } = form;
  const { validateOnChange = true, validateOnBlur = true, isCovered = false } = config;
  // What the backend has refused, no rule finds again: its message stays until something is changed.
  const checksOnBlur = validateOnBlur && !(validateOnChange && submitCount > 0);
  // Fields report their messages in effects of their own, which come first.
  useEffect(() => {
    if (submitCount > 0 && !isSubmitting && !isCovered) showFirstFault(faults);
  }, [submitCount, isSubmitting, isCovered, faults]);
  const requestSubmit = useRequest(() => {
    if (!form.isSubmitting) form.handleSubmit();
  });
  const isOpen = useIsOpen();
  const tellEnd = useRef(FunctionUtils.noop);
  // A refused form may be back at rest in the draw that counts it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the count tells of each submission
  useEffect(() => {
    if (!isSubmitting) tellEnd.current();
  }, [isSubmitting, submitCount]);
  useEffect(() => () => tellEnd.current(), []);
  return {
    ...form,
    faults,
    setFieldValue: useCallback(
      (field: string, value: unknown, shouldValidate = validateOnChange) => {
        setFieldValue(field, value, false);
        if (shouldValidate) requestCheck();
      },
      [setFieldValue, requestCheck, validateOnChange],
    ),
    setFieldTouched: useCallback(
      (field: string, isTouched = true, shouldValidate = checksOnBlur) => {
        setFieldTouched(field, isTouched, false);
        if (shouldValidate) requestCheck();
      },
      [setFieldTouched, requestCheck, checksOnBlur],
    ),
    handleSubmit: requestSubmit,
    submitForm: requestSubmit,
    /** For a host that waits: ends when the form is at rest again, or gone. */
    send: useCallback(
      () =>
        new Promise<void>((end) => {
          if (!isOpen()) return end();
          tellEnd.current = end;
          requestSubmit();
        }),
      [isOpen, requestSubmit],
    ),
  };
}
