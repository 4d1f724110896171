import { createElement, useCallback, useReducer } from 'react';
import { useLoaded } from '#/components/hooks/useLoaded';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { I18nService } from '#/i18n/I18nService';
import type { AppNavigation, ScreenProps } from '#/navigation/AppNavigation';
import type { ScreenName } from '#/navigation/navigatorTree';
import { areaOf } from '#/screens/areas';
import { firstScreens } from '#/screens/firstScreens';
import type { Late } from '#/utils/late';
import { BarePage } from './BarePage';

const isFirst = (name: ScreenName): name is keyof typeof firstScreens => name in firstScreens;

interface AwaitedProps {
  readonly area: Late<unknown>;
  readonly navigation: AppNavigation;
  readonly onArrival: () => void;
}

function AwaitedScreen({ area, navigation, onArrival }: AwaitedProps) {
  const { error, reload } = useLoaded(useCallback(() => area.load().then(onArrival), [area, onArrival]));
  return (
    <BarePage navigation={navigation}>
      <ContentStateView loading error={error && I18nService.t('common:genericError')} onErrorPress={reload} />
    </BarePage>
  );
}

/** Asked for while drawing, so that a screen whose module throws is caught like one that throws later. */
export function NamedScreen({ name, ...props }: ScreenProps & { readonly name: ScreenName }) {
  const [, redraw] = useReducer((turn: number) => turn + 1, 0);
  if (isFirst(name)) return createElement(firstScreens[name](), props);
  const area = areaOf(name);
  const screen = area.screen(name);
  if (screen) return createElement(screen, props);
  return <AwaitedScreen area={area} navigation={props.navigation} onArrival={redraw} />;
}
