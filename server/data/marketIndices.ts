/*
 * Makes up index quotes that move with the clock but need no stored state: the seeds hold the code
 * and the date, so calls on one day share the same close and course.
 */
import dayjs from 'dayjs'
import { day } from './days'
import { dice } from './random'

type MarketIndex = { name: string; code: string; usual: number }

export const marketIndices = {
  shanghai: { name: '上证指数', code: 'sh000001', usual: 3320 },
  shenzhen: { name: '深证成指', code: 'sz399001', usual: 10_640 },
  growthBoard: { name: '创业板指', code: 'sz399006', usual: 2180 },
  largeCaps: { name: '沪深300', code: 'sh000300', usual: 3940 },
  hongKong: { name: '恒生指数', code: 'HSI', usual: 21_860 },
  dowJones: { name: '道琼斯', code: 'DJI', usual: 42_350 },
  nasdaq: { name: '纳斯达克', code: 'IXIC', usual: 19_240 },
} satisfies Record<string, MarketIndex>

/** The present value of an index. It changes all the time, around a value that each day gives it. */
export function quote({ code, usual }: MarketIndex) {
  const close = usual * (1 + dice(`close ${code} ${day(1)}`).swing() * 0.01)
  const course = dice(`course ${code} ${day(0)}`)
  const minutes = Date.now() / 60_000
  // A slow wave of about 19 minutes and a fast one of about 3, a third as high. Together they stay
  // within 4/3, so they move the ratio by at most 0.0016.
  const waves = Math.sin(minutes / 3 + course.next() * 6) + Math.sin(minutes * 2 + course.next() * 6) / 3
  const ratio = course.swing() * 0.006 + waves * 0.0012
  // With a close of 3320 and a ratio of 0.005, the texts are "3336.60", "16.60" and "0.50".
  const show = (figure: number) => figure.toFixed(2)
  return {
    point: show(close * (1 + ratio)),
    price: show(close * ratio),
    ratio: show(ratio * 100),
    close: show(close),
    date: day(0),
    time: dayjs().format('HH:mm:ss'),
  }
}
