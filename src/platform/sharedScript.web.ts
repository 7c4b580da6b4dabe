type LoadBundle = (path: string) => Promise<void>
const bundler = globalThis as { __loadBundleAsync?: LoadBundle }

/**
 * What several screens share lies in a script of its own. The first screens do without, so it comes with the first
 * screen that is loaded after them; the build leaves its address in the page.
 */
export function loadSharedScriptLater() {
  const note = document.getElementById('shared-script')
  const load = bundler.__loadBundleAsync
  if (!note || !load) return
  const address = note.getAttribute('href') ?? ''
  bundler.__loadBundleAsync = async (path) => {
    await Promise.all([load(address), load(path)])
  }
}
