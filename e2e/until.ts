/** In milliseconds. Only failing tests wait that long, unless the machine is very busy. */
export const patience = 30_000

/** Repeats a check until it doesn't throw, up to half a minute. */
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
