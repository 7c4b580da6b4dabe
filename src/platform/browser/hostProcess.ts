/**
 * What the host application holds in its memory: it outlasts a reload of the app's script, which a reload of the page
 * stands for, and is gone when the host starts afresh.
 */
const PREFIX = 'orvela.host.'
const isReloaded = [window, window.parent].some(({ performance }) =>
  performance.getEntriesByType('navigation').some((entry) => (entry as PerformanceNavigationTiming).type === 'reload'),
)

export const hostProcess = {
  recall: (name: string) => sessionStorage.getItem(PREFIX + name),
  /** What is handed over once. */
  take(name: string) {
    const value = hostProcess.recall(name)
    sessionStorage.removeItem(PREFIX + name)
    return value
  },
  remember: (name: string, value: string) => sessionStorage.setItem(PREFIX + name, value),
  end() {
    for (const key of Object.keys(sessionStorage)) if (key.startsWith(PREFIX)) sessionStorage.removeItem(key)
  },
}

if (!isReloaded) hostProcess.end()
