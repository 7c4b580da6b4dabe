import { Fragment, type ReactNode } from 'react'
import { QueryResultView } from '@/components/lists/QueryResultView'
import { type RecommendedProduct, useQueryRecommendCategory } from '@/core/requests/recommendedProducts'

type RecommendedPairProps = {
  /** The part of the account that the products are for. */
  region: string
  /** 1 shows the second portfolio and fund, so that those of another panel aren't repeated. */
  position?: number
  renderProduct: (product: RecommendedProduct) => ReactNode
}

/** A portfolio and a fund that the company recommends. Shows nothing when there are none. */
export function RecommendedPair({ region, position = 0, renderProduct }: RecommendedPairProps) {
  const products = useQueryRecommendCategory({ invokeRegion: region })
  return (
    <QueryResultView
      result={products}
      renderEmptyView={() => null}
      renderErrorView={() => null}
      renderContent={({ groups, funds }) =>
        [groups[position], funds[position]].map(
          (product) => product && <Fragment key={product.productCode}>{renderProduct(product)}</Fragment>,
        )
      }
    />
  )
}
