import { loadSharedScriptLater } from './sharedScript.web'

test('a screen does not run before what it shares with others', async () => {
  const steps: string[] = []
  const load = async (path: string) => {
    steps.push(`${path} asked`)
    await Promise.resolve()
    steps.push(`${path} ran`)
  }
  const page = { getElementById: () => ({ getAttribute: () => 'shared' }) }
  const bundler: { document?: object; __loadBundleAsync?: typeof load } = globalThis as object
  Object.assign(bundler, { document: page, __loadBundleAsync: load })

  loadSharedScriptLater()
  await bundler.__loadBundleAsync?.('screen')
  expect(steps).toEqual(['shared asked', 'shared ran', 'screen asked', 'screen ran'])
})
