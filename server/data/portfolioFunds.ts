/*
 * Picks four funds within one risk level of the portfolio; the draw is keyed by its code.
 */
import { funds, type Product } from './products'
import { dice } from './random'

/** The funds of a portfolio with their shares. */
export function portfolioFunds(portfolio: Product): { fund: Product; part: number }[] {
  const chance = dice(`funds of ${portfolio.code}`)
  const fitting = funds.filter(({ kind, risk }) => kind === 'fund' && Math.abs(risk - portfolio.risk) <= 1)
  const first = chance.int(0, fitting.length - 1)
  // With 110 fitting funds and first at 100, the indexes are 100, 107, 4 and 11.
  return [0.4, 0.3, 0.2, 0.1].map((part, index) => ({ fund: fitting[(first + index * 7) % fitting.length]!, part }))
}
