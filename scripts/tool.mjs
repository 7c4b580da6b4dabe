import { binary, run } from './run.mjs'
import { setUp } from './setUp.mjs'

/**
 * Runs the program of an installed package: `node scripts/tool.mjs biome check`. Installs the packages first if
 * necessary.
 */
await setUp()
const [, , name, ...args] = process.argv
await run(binary(name), args).catch(({ code }) => process.exit(code ?? 1))
