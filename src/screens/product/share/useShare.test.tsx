import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { ConfigHelper } from '#/config/ConfigHelper';
import { ProductDetail } from '#/models/ProductDetail';
import { shareLink } from '#/platform/device/shareLink';
import { useShare } from './useShare';

jest.mock('#/platform/settings/buildSettings', () => ({
  buildSettings: { CONCEPT: 'orvella', REGION: 'gcc', STAGING_USER_INFO: 'shop:pass@' },
}));
jest.mock('#/platform/device/shareLink', () => ({ shareLink: jest.fn(async () => {}) }));

const address = (colour: string) => `https://shop.example/buy-${colour}-shirt/item.html`;
const red = new ProductDetail({ code: '12', productURL: address('red') });

test.each([
  ['its code', false, address('blue'), 'p/34'],
  ['its search-friendly address', true, address('blue'), 'buy-blue-shirt/item.html'],
  ['its code where it has no such address', true, '', 'p/34'],
])(
  'the chosen colour is shared by %s, without the name and password of the staging site',
  async (_, isSEOProductURLEnabled, productURL, path) => {
    const htmlDomainName = { en: 'https://shop:pass@shop.example/ae/en' };
    ConfigHelper.config = { htmlDomainName, isSEOProductURLEnabled };
    const wrapper = ({ children }: { children: ReactNode }) => (
      <Provider store={legacy_createStore(() => ({}))}>{children}</Provider>
    );
    const blue = new ProductDetail({ code: '34', productURL });
    const { result } = renderHook(() => useShare(red, blue), { wrapper });
    await act(async () => result.current());
    expect(shareLink).toHaveBeenLastCalledWith(expect.anything(), `https://shop.example/ae/en/${path}`);
  },
);
