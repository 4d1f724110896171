import { render, screen } from '@testing-library/react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AccountButton } from './AccountButton';

test.each(['ghost', 'link'] as const)(
  'the words of a "%s" can be read where the brand is lime, and turn grey when it is switched off',
  (type) => {
    jest.spyOn(ConfigHelper, 'themeName', 'get').mockReturnValue('kv_theme');
    render(<AccountButton type={type} title="Edit" />);
    expect(screen.getByText('Edit')).toHaveStyle({ color: '#1FB9E3' });
    screen.rerender(<AccountButton type={type} title="Edit" disabled />);
    expect(screen.getByText('Edit')).toHaveStyle({ color: '#cccccc' });
  },
);
