type LoadBundle = (path: string) => Promise<void>
const bundler = globalThis as { __loadBundleAsync?: LoadBundle }

/**
 * The code that several screens share is in a separate script. The first screens don't need it, so it is loaded with
 * the first screen that is opened after them. The build writes its address into the page.
 */
export function loadSharedScriptLater() {
  const note = document.getElementById('shared-script')
  const load = bundler.__loadBundleAsync
  if (!note || !load) return
  const address = note.getAttribute('href') ?? ''
  bundler.__loadBundleAsync = async (path) => {
    // If a screen ran before the shared script, it would fail until the page is loaded again.
    await load(address)
    await load(path)
  }
}
