/** A busy machine is slow, and no test that passes waits longer for it. */
export const patience = 30_000

/** Repeats a check until it no longer throws, for half a minute at most. */
export async function until<Result>(check: () => Promise<Result>): Promise<Result> {
  const end = Date.now() + patience
  for (;;) {
    try {
      return await check()
    } catch (error) {
      if (Date.now() > end) throw error
      await new Promise((resolve) => setTimeout(resolve, 50))
    }
  }
}
