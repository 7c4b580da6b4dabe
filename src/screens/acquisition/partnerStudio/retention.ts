/** A studio in figures, the rate in percent. */
export type StudioFigures = {
  total: number | null
  investNum: number | null
  stockNum: number | null
  teamRetentionRate: number | null
}

/** What share of the investors still hold something; null where nobody has invested. */
export function retention(investors: number | null, rate: number | null) {
  return investors === 0 ? null : { rate: rate ?? 0, isLow: (rate ?? 0) < 60 }
}
