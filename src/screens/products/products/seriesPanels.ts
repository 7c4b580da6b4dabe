/*
 * Turns the query results of the public tab into the list of panels it shows. The order in which
 * panels are pushed is the order of both the tabs and the page. Looks are fixed per series in
 * cards; only products, yield and funds come from the data.
 */
import type { ImageSourcePropType, ImageStyle } from 'react-native'
import type { CashManagement, FundListItem, RelatedProduct } from '@/core/requests/productLists'
import { readFigure } from '@/platform/money'
import { images } from '@/res'

/**
 * Colors holds exactly two entries, the ends of the card's gradient.
 */
type Card = { seriesName: string; nameColor: string; colors: [start: string, end: string] } & {
  picture: { source: ImageSourcePropType; style: ImageStyle }
}
/** One series of products on the public tab. */
export type SeriesPanelItem =
  | (Card & { kind: 'recommended' | 'target'; products: RelatedProduct[] })
  | (Card & { kind: 'cash'; yield: string })
  | { kind: 'hot'; seriesName: string; funds: FundListItem[] }

/**
 * The satisfies check tests each entry against Card but keeps the three keys known, so a mistyped
 * key fails to compile.
 */
const cards = {
  recommended: {
    seriesName: 'Tavric金选',
    nameColor: '#448DA5',
    colors: ['#EFFBFF', '#DDF4FF'],
    picture: { source: images.icInvestStrategyRecommand, style: { width: 114, height: 118 } },
  },
  target: {
    seriesName: '目标盈',
    nameColor: '#A38556',
    colors: ['#FFF7E7', '#FFF1D5'],
    picture: { source: images.icInvestStrategyTarget, style: { width: 130, height: 114 } },
  },
  cash: {
    seriesName: '现金管理',
    nameColor: '#B86C6C',
    colors: ['#FFEFE8', '#FAD9D0'],
    picture: { source: images.icInvestStrategyCash, style: { width: 121, height: 105 } },
  },
} satisfies Record<string, Card>

/** Series without products are left out. */
export function seriesPanels(
  recommended: RelatedProduct[],
  target: RelatedProduct[],
  { incomeRatio }: CashManagement,
  funds: FundListItem[],
): SeriesPanelItem[] {
  const panels: SeriesPanelItem[] = []
  if (recommended.length > 0) panels.push({ ...cards.recommended, kind: 'recommended', products: recommended })
  if (target.length > 0) panels.push({ ...cards.target, kind: 'target', products: target })
  // An empty ratio leaves the panel out. A text such as "--" isn't empty, so the panel stays, and
  // the yield becomes "0" if readFigure finds no number.
  if (incomeRatio) panels.push({ ...cards.cash, kind: 'cash', yield: String(readFigure(incomeRatio) ?? 0) })
  if (funds.length > 0) panels.push({ kind: 'hot', seriesName: '热销基金', funds })
  return panels
}

/** Selling points come in one text, joined by ";". */
export const getProductRecommendList = (text: string) => text.split(';').filter(Boolean)
