/*
 * Checks rules about the source that the compiler doesn't know, by searching the text of the files
 * under src with patterns. All files are read once, and each test collects the offenders and
 * expects an empty list, so that a failure names them. As only text is compared, an import or call
 * written in another form than the patterns expect goes unnoticed.
 */
import { readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'

const source = path.join(__dirname, '../src')
/**
 * From the top down. A file may import from its own floor and from those later in the list.
 */
const floors = ['app', 'screens', 'web', 'components', 'core', 'platform', 'res']

/** Web pages may open any screen, so src/web may import the screens' routes. */
const isRouteFile = (module: string) => module.startsWith('screens/') && module.endsWith('Route')

const files = readdirSync(source, { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.tsx?$/.test(file))
  .map((file) => ({ file, code: readFileSync(path.join(source, file), 'utf8') }))

/**
 * 'core/store/store' gives 4 and 'screens/…' gives 1, so core importing a screen is reported. A
 * folder that isn't in the list gives -1, above all floors: it may import anything, but no floor
 * may import it.
 */
const heightOf = (module: string) => floors.indexOf(module.split('/')[0]!)

test('imports point down the house, never up', () => {
  const upward = files.flatMap(({ file, code }) =>
    [...code.matchAll(/(?:from|import|import\() ?'@\/([^']+)'/g)]
      .map(([, module]) => module!)
      .filter((module) => heightOf(module) < heightOf(file) && !isRouteFile(module))
      .map((module) => `${file} imports ${module}`),
  )
  expect(upward).toEqual([])
})

/**
 * Packages that only draw and lay out, as React Native itself does. Any other may behave differently on each system.
 */
const drawing =
  /^(expo-(blur|linear-gradient)|react-native-(gesture-handler|qrcode-svg|reanimated|safe-area-context|svg|tab-view|worklets)|@react-navigation\/.+)$/

test('only src/platform calls what a phone does by itself', () => {
  // The pattern wants at least one more character after the prefix, so plain 'react-native' and
  // 'expo' pass, while 'expo-blur' is found and then let through by the list above.
  const calls = files
    .filter(({ file }) => !/^platform|\.test\.|^app\/playedPhone/.test(file))
    .flatMap(({ file, code }) =>
      [...code.matchAll(/(?:from|import|import\() ?'((?:@?expo|@?react-native|lottie)[^']+)'/g)]
        .map(([, name]) => name!)
        .filter((name) => !drawing.test(name))
        .map((name) => `${file} imports ${name}`),
    )
  expect(calls).toEqual([])
})

/** Opening a screen that is missing in the table does nothing and shows no error. */
test('every screen that is opened has its row in app/routes.ts', () => {
  const rows = files.find(({ file }) => file === 'app/routes.ts')!.code.matchAll(/\[\s*'(\w+)'/g)
  const routes = new Set([...rows].map(([, name]) => name))
  // Screens are also opened by constants such as COVER_PAGE = 'Cover'. Names are gathered from all
  // files together, so if two files give one name different values, the later file counts.
  const constants = new Map(
    files.flatMap(({ code }) => [...code.matchAll(/const ([A-Z\d_]+) = '(\w+)'/g)].map(([, key, name]) => [key, name])),
  )
  const opening = /(?:pushTo|ToScreen|returnTo|screen)(?:<.*?>)?\(\s*(?:navigation, )?(?:'(\w+)'|([A-Z\d_]+)\b)/g
  const opened = files
    .filter(({ file }) => !file.includes('.test.'))
    .flatMap(({ file, code }) =>
      [...code.matchAll(opening)].map(([, name, constant]) => ({ file, name: name ?? constants.get(constant) })),
    )
  // A constant without a known value becomes undefined, which is no route, so it is reported too.
  expect(opened.filter(({ name }) => !routes.has(name))).toEqual([])
})
