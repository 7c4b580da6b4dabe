/**
 * The memory of the played host application. It outlasts a reload of the page, which stands for a restart of the app's
 * script, and is empty after a restart of the host.
 */
const PREFIX = 'orvela.host.'
const isReloaded = [window, window.parent].some(({ performance }) =>
  performance.getEntriesByType('navigation').some((entry) => (entry as PerformanceNavigationTiming).type === 'reload'),
)

export const hostProcess = {
  recall: (name: string) => sessionStorage.getItem(PREFIX + name),
  /** Returns the value and removes it. */
  take(name: string) {
    const value = hostProcess.recall(name)
    sessionStorage.removeItem(PREFIX + name)
    return value
  },
  remember: (name: string, value: string) => sessionStorage.setItem(PREFIX + name, value),
  /** Forgets all when the page goes, since the app's script goes on until then and may still have something stored. */
  endWithPage: () => window.addEventListener('pagehide', forget),
}

function forget() {
  for (const key of Object.keys(sessionStorage)) if (key.startsWith(PREFIX)) sessionStorage.removeItem(key)
}

if (!isReloaded) forget()
