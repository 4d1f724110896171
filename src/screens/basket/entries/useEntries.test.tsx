import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { ConfigHelper } from '#/config/ConfigHelper';
import { NavigationUtils } from '#/links/NavigationUtils';
import { useEntries } from './useEntries';

jest.mock('#/navigation/AppNavigation', () => ({ useAppNavigation: () => ({}) }));

test.each(['', 'https://www.orvella-india.example/in/en'])(
  'a promotion that the backend links to as "%s/search…" shows its own products',
  (site) => {
    const open = jest.spyOn(NavigationUtils, 'navigateToProductSearchScreen').mockReturnValue();
    ConfigHelper.config = { htmlDomainName: 'https://www.orvella-india.example' };
    const store = legacy_createStore(() => ({}));
    const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
    const tracking = { send: () => {}, shopper: () => ({}) } as never;
    const { result } = renderHook(() => useEntries(tracking), { wrapper });

    result.current.actions.browsePromotion(`${site}/search?q=allPromotions.en:Buy%202`);
    const facets = [{ key: 'allPromotions.en', value: 'Buy 2' }];
    expect(open.mock.lastCall?.[2]).toMatchObject({ searchCriteria: { facets } });
  },
);
