import { binary, run } from './run.mjs'
import { setUp } from './setUp.mjs'

/** Runs an installed package's program, after installing it if need be: `node scripts/tool.mjs biome check`. */
await setUp()
const [, , name, ...args] = process.argv
await run(binary(name), args).catch(({ code }) => process.exit(code ?? 1))
