import type { ReactElement } from 'react'
import { Divider } from '@/components/Divider'
import type { CustomerHoldingRow } from '@/core/requests/holdings'
import { SimuItem } from '../privateHoldings/SimuItem'
import { TradeType } from './customerHoldDetailRoute'
import { CashItem, GroupItem } from './GroupItem'
import { JiItem, KqtItem } from './HoldingCard'
import { NoncargoItem } from './NoncargoItem'

export type HoldingKind<Type extends TradeType = TradeType> = {
  key: Type
  /** The title of its tab. A kind without one has no list on the screen. */
  title?: string
  /** Written as a method, so that each view may take the rows of its own kind only. */
  Row(props: { fund: CustomerHoldingRow<Type>; userId: string; idCardNo: string }): ReactElement
  /** Drawn between rows. Cards need none, as they have a margin. */
  Separator?: typeof Divider
}

/** In the order of their tabs. */
export const holdingKinds: { [Type in TradeType]: HoldingKind<Type> }[TradeType][] = [
  { key: TradeType.GROUP, title: '基金组合', Row: GroupItem, Separator: Divider },
  { key: TradeType.FUND, title: '单只基金', Row: NoncargoItem, Separator: Divider },
  { key: TradeType.CASH, title: '现金管理', Row: CashItem, Separator: Divider },
  { key: TradeType.PRIVATE, title: '私募基金', Row: SimuItem },
  { key: TradeType.EXCHANGE, title: '金交所', Row: JiItem },
  { key: TradeType.FIXED_TERM, Row: KqtItem },
]
