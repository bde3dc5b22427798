import type { Page } from '@playwright/test';

/** Answers the app's greeting as the real player does, and says "playing" when its button is pressed. */
const PLAYER = `<button>Play the film</button>
<script>
  const tell = message => parent.postMessage(JSON.stringify(message), '*');
  addEventListener('message', ({ data }) => {
    if (JSON.parse(data).event !== 'listening') return;
    tell({ event: 'onReady' });
    document.querySelector('button').disabled = false;
  });
  Object.assign(document.querySelector('button'), {
    disabled: true,
    onclick: () => tell({ event: 'infoDelivery', info: { playerState: 1 } }),
  });
</script>`;

const STILL =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 3"><path d="M0 0H4V3H0z" fill="#567"/></svg>';

/** Puts stand-ins in the place of YouTube's player and stills. The page then has no cache for any address. */
export async function standInForYouTube(page: Page) {
  await page.route('https://www.youtube.com/embed/**', route =>
    route.fulfill({ contentType: 'text/html', body: PLAYER }),
  );
  await page.route('https://img.youtube.com/**', route =>
    route.fulfill({ contentType: 'image/svg+xml', body: STILL }),
  );
}
