/** Differs from build to build; the bundler writes it into the app's script. */
export const buildName = (globalThis as { buildName?: string }).buildName ?? ''
