import { useEffect, useState } from 'react';
import { type PlaceSuggestion, PlacesService } from '#/features/pickUp/PlacesService';
import { tellFailure } from '../tellFailure';

const shortest = 3;
/** Every question costs money: it waits for a pause in the typing. */
const pause = 200;

export function usePlaceSuggestions(text: string): readonly PlaceSuggestion[] {
  const input = text.trim();
  const [found, setFound] = useState<readonly PlaceSuggestion[]>([]);
  useEffect(() => {
    if (input.length < shortest) return setFound([]);
    let isCurrent = true;
    const timer = setTimeout(async () => {
      const suggestions = await PlacesService.suggest(input);
      if (!isCurrent) return;
      setFound(suggestions ?? []);
      if (!suggestions) tellFailure();
    }, pause);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [input]);
  return found;
}
