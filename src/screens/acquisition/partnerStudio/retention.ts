/** The figures of a studio, with the rate in percent. */
export type StudioFigures = {
  total: number | null
  investNum: number | null
  stockNum: number | null
  teamRetentionRate: number | null
}

/** The share of investors who still hold something; null if nobody has invested. */
export function retention(investors: number | null, rate: number | null) {
  return investors === 0 ? null : { rate: rate ?? 0, isLow: (rate ?? 0) < 60 }
}
