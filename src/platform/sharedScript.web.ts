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
    // A screen that ran before what it shares would fail, and stay broken until the page is loaded again.
    await load(address)
    await load(path)
  }
}
