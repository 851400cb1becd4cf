import { fireEvent, render, screen } from '@testing-library/react-native';
import { NavigationService } from '@/services/navigation';
import { showFailure } from '../failure';
import { ModelMedia } from './ModelMedia';

jest.mock('../failure', () => ({ showFailure: jest.fn() }));

const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});

const STRANGE = 'https://nft.example/"><script>alert(1)</script>';

test('a model reaches its page as an address alone, and the page stays where it is', async () => {
  const cover = { imgUrl: null, imgMimeType: null };
  await render(<ModelMedia address={STRANGE} mimeType="model/gltf-binary" cover={cover} />);
  const page = screen.root!;
  expect(page.props.source.html).not.toContain('nft.example');
  expect(page.props.injectedJavaScript).toContain(JSON.stringify(STRANGE));
  expect(page.props.onShouldStartLoadWithRequest({ url: 'about:blank' })).toBe(true);
  expect(page.props.onShouldStartLoadWithRequest({ url: 'https://nft.example' })).toBe(false);

  await fireEvent(page, 'message', { nativeEvent: { data: 'click' } });
  expect(navigate).toHaveBeenCalledWith('MediaFullScreenModal', expect.anything());
  await fireEvent(page, 'message', { nativeEvent: { data: 'error' } });
  expect(showFailure).toHaveBeenCalledTimes(1);
  expect(screen.root!.type).toBe('View');
});
