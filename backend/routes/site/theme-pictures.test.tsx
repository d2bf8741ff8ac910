import { HOST } from '@test/backend';
import { renderInShell } from '@test/render-in-shell';
import { useThemes } from '@/design/themes';

test.each(['default', 'spring', 'summer', 'mid-autumn', ''])(
  'the theme "%s" has every picture that the app asks for',
  async theme => {
    const addresses: string[] = [];
    function Themed() {
      addresses.push(...Object.values(useThemes()).map(String));
      return null;
    }
    await renderInShell(<Themed />, { appConfig: { theme } });
    const answers = await Promise.all(addresses.map(address => fetch(new URL(address, HOST))));
    expect(answers).not.toEqual([]);
    expect(addresses.filter((_, index) => !answers[index]?.ok)).toEqual([]);
  },
);
