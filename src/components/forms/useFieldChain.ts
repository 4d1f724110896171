import { createRef, type RefObject, useState } from 'react';
import type { FormTextInputRef } from './FormTextInput';
import { leadsTo } from './leadsTo';

/** Text fields in the order in which the keyboard's "next" walks them; `false` for one that is not shown. */
export function useFieldChain<Name extends string>(fields: readonly (Name | false)[]) {
  const [inputs] = useState(() => new Map<Name, RefObject<FormTextInputRef | null>>());
  const names = fields.filter((name) => name !== false);
  const refOf = (name: Name) => {
    const ref = inputs.get(name) ?? createRef<FormTextInputRef>();
    inputs.set(name, ref);
    return ref;
  };
  return {
    link(name: Name) {
      const next = names[names.indexOf(name) + 1];
      return {
        name,
        ref: refOf(name),
        ...(next ? leadsTo(refOf(next)) : { returnKeyType: 'done' as const }),
      };
    },
  };
}
