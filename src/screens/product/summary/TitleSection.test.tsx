import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { ProductDetail } from '#/models/ProductDetail';
import { ProductVariants } from '#/models/ProductVariants';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { TitleSection } from './TitleSection';

jest.mock('#/navigation/AppNavigation', () => ({ useAppNavigation: () => ({}) }));

test.each([
  ['in its chosen colour', ProductVariants.COLOR, 'bag-red'],
  ['without colours, in one of its sizes', ProductVariants.SIZE, 'bag'],
])('the heart of a product %s goes by the code that the favourites keep', (_, variantType, code) => {
  const variants = [{ code: 'bag-blue' }, { code: 'bag-red', isSelected: true }];
  const record = { code: 'bag', purchasable: true, variantType, variants };
  const product = ObjectMapper.deserialize(ProductDetail, record);
  const state = { favourite: { favouriteProductIds: [code] } };
  render(
    <Provider store={legacy_createStore(() => state)}>
      <TitleSection page={{ product, isSimplified: true } as never} />
    </Provider>,
  );
  expect(screen.getByLabelText('Favourites')).toBeSelected();
});
