import { handedOut } from './browser/handedOut'
import type { AppLinking } from './linking'

export const linking: AppLinking = {
  async open(url) {
    handedOut('openUrl', url)
    // Other schemes belong to apps that a browser may not have; it would only show an error page.
    if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener')
  },
  async openSettings() {
    handedOut('openSettings')
  },
}
