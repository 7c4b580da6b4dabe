import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import type { Picture } from './kit'

const folder = join(import.meta.dirname, 'pictures')

/** The pictures of the named files in `pictures/`, or of all of them. */
export async function loadPictures(names: string[]): Promise<Picture[]> {
  const files = names.length ? names.map((name) => `${name}.ts`) : readdirSync(folder).sort()
  const families = await Promise.all(
    files.map(async (file) => ((await import(join(folder, file))) as { pictures: Picture[] }).pictures),
  )
  return families.flat()
}
