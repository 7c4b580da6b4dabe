import type { ShopLoginInfo } from '@/core/requests/promotions'

/** Stand in for what the servers leave out: in 亿 yuan, and in 万 users. */
const USUAL = { scale: 490, users: 120 }

/** How much the company looks after and for how many, in the round numbers of its invitations. */
export function getScaleAndRegisterUser({
  accumulatedScale: scale,
  accumulatedRegisterUser: users,
}: Pick<ShopLoginInfo, 'accumulatedScale' | 'accumulatedRegisterUser'>) {
  return {
    scale: scale === null ? USUAL.scale : Math.round(scale / 100_000_000),
    users: users === null ? USUAL.users : Math.round(users / 10_000),
  }
}
