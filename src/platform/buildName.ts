/** A text that is different for every build. The bundler writes it into the app's script. */
export const buildName = (globalThis as { buildName?: string }).buildName ?? ''
