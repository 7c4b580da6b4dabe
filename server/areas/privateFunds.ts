import { type Area, anyone, file, ok, refuse } from '../area'
import {
  fundsOfCategory,
  privateCategories,
  privateQuestions,
  showPrivateFund,
  showPrivateFundDetail,
  topPrivateFunds,
} from '../data/privateShelf'
import { findProduct } from '../data/products'
import { dice } from '../data/random'
import { area as documents } from './documents'
import { area as pictures } from './pictures'

const findPrivateFund = (id: string | undefined) => {
  const product = findProduct(id)
  return product?.kind === 'private' ? product : refuse('未找到该产品')
}

/** The private funds on offer, by category. */
export const area: Area = {
  rest: {
    '/fund/onlinePriFund/topProductList': () => ok({ rows: topPrivateFunds().map(showPrivateFund) }),
    '/fund/onlinePriFund/categoryList': () => ok({ categoryList: privateCategories() }),
    '/fund/onlinePriFund/categoryProductList': ({ params: { currentCategoryId, rootCategoryId } }) =>
      ok({ rows: fundsOfCategory(currentCategoryId ?? rootCategoryId).map(showPrivateFund) }),
    '/fund/onlinePriFund/categoryProductDetail': ({ params }) => ok(showPrivateFund(findPrivateFund(params.productId))),
    '/fund/onlinePriFund/queryPriFundDetails': ({ params }) =>
      ok(showPrivateFundDetail(findPrivateFund(params.productId))),
    '/fund/priFundCommonQuestion/queryList': () => ok(privateQuestions),
    '/fund/prifund/ProductReserve/getReserveInProcess': ({ advisor }) =>
      ok({ undoneCount: dice(`reserved ${advisor.id}`).int(0, 4) }),
    '/simu/privateProductLibrary/sendProductLibraryEmail': ({ params: { toUser, fullUri } }) =>
      toUser && fullUri ? ok() : refuse('请填写接收邮箱'),
  },
  paths: {
    /** The fund site has its own folder for files. */
    '/hedge/documents/:name': documents.paths!['/documents/:name']!,
    '/hedge/pictures/drawn.svg': pictures.paths!['/pictures/drawn.svg']!,
    '/pictures/strategy.svg': anyone(({ params: { path = '' } }) =>
      file(
        'image/svg+xml',
        `<svg xmlns="http://www.w3.org/2000/svg" width="132" height="132" viewBox="0 0 44 44">
<defs><linearGradient id="ground" x1="0" y1="0" x2="44" y2="44" gradientUnits="userSpaceOnUse"><stop stop-color="#C69B3A"/><stop offset="1" stop-color="#E4D397"/></linearGradient></defs>
<circle cx="22" cy="22" r="22" fill="url(#ground)"/>
<path transform="translate(11.5 11.5) scale(0.875)" d="${path.replace(/[^\w\s.-]/g, '')}" fill="none" stroke="#FFFFFF" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`,
      ),
    ),
  },
}
