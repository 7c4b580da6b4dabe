import { handedOut } from './browser/handedOut'
import type { AppLinking } from './linking'

export const linking: AppLinking = {
  async open(url) {
    handedOut('openUrl', url)
    // Other addresses belong to apps that the computer may not have. The browser would show an error page.
    if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener')
  },
  async openSettings() {
    handedOut('openSettings')
  },
}
