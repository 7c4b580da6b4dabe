import { readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'

const source = path.join(__dirname, '../src')
const floors = ['app', 'screens', 'web', 'components', 'core', 'platform', 'res']

/** Web pages may open any screen, so they know the screens' routes. */
const isRouteFile = (module: string) => module.startsWith('screens/') && module.endsWith('Route')

test('imports point down the house, never up', () => {
  const upward = floors.flatMap((floor, height) =>
    readdirSync(path.join(source, floor), { recursive: true, encoding: 'utf8' })
      .filter((file) => /\.tsx?$/.test(file))
      .flatMap((file) => {
        const code = readFileSync(path.join(source, floor, file), 'utf8')
        const imports = [...code.matchAll(/(?:from|import|import\() ?'@\/([^']+)'/g)].map(([, module]) => module!)
        return imports
          .filter((module) => floors.indexOf(module.split('/')[0]!) < height && !isRouteFile(module))
          .map((module) => `${floor}/${file} imports ${module}`)
      }),
  )
  expect(upward).toEqual([])
})
