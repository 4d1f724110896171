import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { ask } from '#/features/ask';
import type { Nps, NpsCategories } from '#/features/order/models/Nps';
import { OrderActions } from '#/features/order/OrderActions';

/** Each choice starts those below it anew. */
interface Choice {
  readonly score?: number;
  readonly category?: NpsCategories;
  readonly subcategory?: string;
  readonly comment?: string;
}

export type Rating = ReturnType<typeof useRating>;

/** A score is sent as it is tapped; its reasons follow when the shopper gives them. */
export function useRating({ infos }: Nps, orderCode: string) {
  const dispatch = useDispatch();
  const [choice, setChoice] = useState<Choice>({});
  const [isScoreTaken, setScoreTaken] = useState(false);
  const [isSubmitted, setSubmitted] = useState(false);
  const { score = -1, category, subcategory } = choice;

  const submission = (given: Choice, onCallback: (isTaken: boolean) => void) =>
    OrderActions.submitNPSDetails({
      details: {
        npsType: 'CHECKOUT_FLOW',
        npsRating: given.score,
        npsComment: given.comment ?? '',
        orderCode,
        category: given.category?.code ?? '',
        subcategory: given.subcategory ?? '',
      },
      onCallback,
    });
  const sendRating = useSingleRun(async () => {
    if (await ask<boolean>(dispatch, (onCallback) => submission(choice, onCallback))) setSubmitted(true);
  });

  return {
    ...choice,
    range: infos.find(({ fromRange, toRange }) => fromRange <= score && score <= toRange),
    isScoreTaken,
    isSubmitted,
    canSubmit: !sendRating.isBusy && (!!subcategory || category?.subcategories.length === 0),
    getRating(tapped: number): void {
      setChoice({ score: tapped });
      dispatch(submission({ score: tapped }, (isTaken) => isTaken && setScoreTaken(true)));
    },
    chooseCategory: (chosen: NpsCategories) => setChoice({ score, category: chosen }),
    chooseSubcategory: (code: string) => setChoice({ ...choice, subcategory: code }),
    writeComment: (comment: string) => setChoice({ ...choice, comment }),
    sendRating: sendRating.run,
  };
}
