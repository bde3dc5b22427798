import { render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { Picture } from './Picture';

const ADDRESS = 'https://pictures.example/tent.jpg';

test.each([
  { isCached: true, source: 'file:///cache/tent.0' },
  { isCached: false, source: ADDRESS },
])(
  'a grey picture is taken from the cache, where it is (cached: $isCached)',
  async ({ isCached, source }) => {
    const find = async (key: string) => (isCached && key === ADDRESS ? '/cache/tent.0' : null);
    jest.spyOn(Image, 'getCachePathAsync').mockImplementation(find);
    await render(<Picture address={ADDRESS} isGrey />);
    expect(JSON.stringify(screen.toJSON())).toContain(`"uri":"${source}"`);
  },
);
