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

test('a link of the staging site is shared without its name and password', async () => {
  ConfigHelper.config = { htmlDomainName: { en: 'https://shop:pass@uat.shop.example/ae/en' } };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={legacy_createStore(() => ({}))}>{children}</Provider>
  );
  const { result } = renderHook(() => useShare(new ProductDetail({ code: '123' })), { wrapper });
  await act(async () => result.current());
  expect(shareLink).toHaveBeenCalledWith(expect.anything(), 'https://uat.shop.example/ae/en/p/123');
});
