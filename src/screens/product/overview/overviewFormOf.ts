interface Facts {
  readonly isKarvel: boolean;
  /** The brand's theme allows the open form, and the experiment asks for it. */
  readonly isUncollapsed: boolean;
  readonly isSimplified: boolean;
}

/** `open` is `plain` without the rule below it; `folding` begins closed. */
export type OverviewForm = 'open' | 'plain' | 'folding';

export function overviewFormOf({ isKarvel, isUncollapsed, isSimplified }: Facts): OverviewForm {
  if (isKarvel || isUncollapsed) return 'open';
  return isSimplified ? 'folding' : 'plain';
}
