import type { ShopLoginInfo } from '@/core/requests/promotions'

/** Shown if the servers leave a figure out: in 亿 yuan, and in 万 users. */
const USUAL = { scale: 490, users: 120 }

/** The company's total holdings and users, as rounded for its invitations. */
export function getScaleAndRegisterUser({
  accumulatedScale: scale,
  accumulatedRegisterUser: users,
}: Pick<ShopLoginInfo, 'accumulatedScale' | 'accumulatedRegisterUser'>) {
  return {
    scale: scale === null ? USUAL.scale : Math.round(scale / 100_000_000),
    users: users === null ? USUAL.users : Math.round(users / 10_000),
  }
}
