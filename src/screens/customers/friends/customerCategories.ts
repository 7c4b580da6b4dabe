/** The codes by which the friends list is filtered. */
export const TagType = {
  NotRealName: '4',
  HaveRealName: '34',
  NeedUploadIdCard: '35',
  OfflineProduct: '14',
  CustomerToBeRecovered: '36',
  HaveToAccount: '37',
  CurrencyFund: '11',
  CVSeries: '22',
  OZSeries: '24',
  DKSeries: '23',
  HQWSeries: '25',
  BuyThisMonth: '7',
  RedeemThisMonth: '8',
  AipCustomer: '13',
  NeedAdjust: '17',
} as const
/**
 * The union of the codes, such as '34', and not of the key names, so a tag can carry only a code
 * from the list above.
 */
export type TagType = (typeof TagType)[keyof typeof TagType]

/** The codes of `orderBy` depend on the tag. `orderWay` "2" begins with the largest or latest, "1" with the smallest. */
export type CustomerSort = { title: string; orderBy: string; orderWay: '1' | '2' | ''; defaultSelected?: boolean }
/**
 * `sorts` must not be empty: its first entry is the fallback when a value's codes match none of
 * them. The titles within one tag must differ, because the sort list uses them as keys.
 */
export type CustomerTag = { title: string; type: TagType; sorts: CustomerSort[] }
/**
 * The title is a key in the filter panel and the name reported to the tracker, so categories
 * offered together need different titles.
 */
export type CustomerCategory = { title: string; tags: CustomerTag[] }

/**
 * Both codes are empty, which is also what `toValue` gives for a tag without a default sort.
 */
const byName: CustomerSort = { title: '按姓名排序', orderBy: '', orderWay: '' }
const byNameFirst: CustomerSort = { ...byName, defaultSelected: true }

/** Sorts by one figure, downwards and upwards. */
function sortsBy(orderBy: string, most: string, least: string, defaultSelected = false): CustomerSort[] {
  // `sortsBy('3', most, least, true)` gives '3' with "2" as the default and '3' with "1". Only the
  // downward sort can become the default.
  return [
    { title: most, orderBy, orderWay: '2', defaultSelected },
    { title: least, orderBy, orderWay: '1' },
  ]
}

/**
 * Sorting by name is listed first, but the largest stock is the default, so a tag with these sorts
 * starts with '3' and "2".
 */
const stockSorts = [
  byName,
  ...sortsBy('3', '基金存量最多', '基金存量最少', true),
  ...sortsBy('39', '组合累计收益最高', '组合累计收益最低'),
]
const registrationSorts = sortsBy('16', '注册时间最近', '注册时间最久', true)

/**
 * The first tag and its default sort make up the public start value: type '34', `orderBy` '3',
 * `orderWay` "2". Reordering the tags changes what the list begins with.
 */
export const PUBLIC_CUSTOMER_CATEGORY: CustomerCategory = {
  title: '好友',
  tags: [
    { title: '已实名', type: TagType.HaveRealName, sorts: stockSorts },
    { title: '未实名', type: TagType.NotRealName, sorts: registrationSorts },
    { title: '需上传身份证', type: TagType.NeedUploadIdCard, sorts: stockSorts },
  ],
}

/**
 * Its first tag gives the private start value in the same way: '14', '33' and "2".
 */
export const PRIVATE_CUSTOMER_CATEGORY: CustomerCategory = {
  title: '好友',
  tags: [
    {
      title: '全部私募客户',
      type: TagType.OfflineProduct,
      sorts: [byName, ...sortsBy('33', '存续金额最多', '存续金额最少', true)],
    },
    { title: '待挽回客户', type: TagType.CustomerToBeRecovered, sorts: [byNameFirst] },
    { title: '45天有到账', type: TagType.HaveToAccount, sorts: [byNameFirst] },
  ],
}

/**
 * Uses the same codes as the public category under other titles. A choice of '34' with '3' and "2"
 * therefore stays valid when the mode changes, and just reads 热力值最多 instead of 基金存量最多.
 */
export const COMPLIANCE_CUSTOMER_CATEGORY: CustomerCategory = {
  title: '好友',
  tags: [
    {
      title: '已实名',
      type: TagType.HaveRealName,
      sorts: [byName, ...sortsBy('3', '热力值最多', '热力值最少', true), ...sortsBy('39', '满意度最高', '满意度最低')],
    },
    { title: '未实名', type: TagType.NotRealName, sorts: registrationSorts },
  ],
}

/**
 * The titles are the same for each series; only the code differs, so it must match the tag it is
 * used with.
 */
const seriesSorts = (orderBy: string) => [byNameFirst, ...sortsBy(orderBy, '基金存量最多', '基金存量最少')]

/**
 * The sorts of the first tag go downwards only. Their codes '23', '24' and '25' also occur as tag
 * types, but the two sets are separate: here they stand in `orderBy`.
 */
export const PRODUCT_CATEGORY: CustomerCategory = {
  title: '产品',
  tags: [
    {
      title: '货基存量',
      type: TagType.CurrencyFund,
      sorts: [
        byNameFirst,
        { title: 'Cofferly', orderBy: '300', orderWay: '2' },
        { title: 'e钱包', orderBy: '24', orderWay: '2' },
        { title: 'Trivane', orderBy: '23', orderWay: '2' },
        { title: '其他货基', orderBy: '25', orderWay: '2' },
      ],
    },
    { title: 'Corvane系列', type: TagType.CVSeries, sorts: seriesSorts('221') },
    { title: 'Ostrel系列', type: TagType.OZSeries, sorts: seriesSorts('241') },
    { title: 'Dunmore系列', type: TagType.DKSeries, sorts: seriesSorts('231') },
    { title: 'Hearthly系列', type: TagType.HQWSeries, sorts: seriesSorts('251') },
  ],
}

/**
 * The same three figures have other codes for each tag, hence the parameters. A call gives seven
 * sorts: by name, then a downward and an upward one per code.
 */
const tradeSorts = (portfolios: string, moneyFunds: string, otherFunds: string) => [
  byNameFirst,
  ...sortsBy(portfolios, '公募组合存量最多', '公募组合存量最少'),
  ...sortsBy(moneyFunds, '货基存量最多', '货基存量最少'),
  ...sortsBy(otherFunds, '非货基存量最多', '非货基存量最少'),
]

/**
 * The tags here all start sorted by name, so choosing one sends empty sort codes until a sort is
 * tapped.
 */
export const TRADE_CATEGORY: CustomerCategory = {
  title: '交易',
  tags: [
    { title: '本月申购', type: TagType.BuyThisMonth, sorts: tradeSorts('20', '6', '7') },
    { title: '本月赎回', type: TagType.RedeemThisMonth, sorts: tradeSorts('21', '9', '10') },
    {
      title: '已定投好友',
      type: TagType.AipCustomer,
      sorts: [byNameFirst, ...sortsBy('30', '数量最多', '数量最少'), ...sortsBy('31', '累计金额最多', '累计金额最少')],
    },
    { title: '需调仓好友', type: TagType.NeedAdjust, sorts: [byNameFirst] },
  ],
}
