import {
  COMPLIANCE_CUSTOMER_CATEGORY,
  type CustomerCategory,
  type CustomerSort,
  type CustomerTag,
  PRIVATE_CUSTOMER_CATEGORY,
  PRODUCT_CATEGORY,
  PUBLIC_CUSTOMER_CATEGORY,
  type TagType,
  TRADE_CATEGORY,
} from '../customerCategories'

/**
 * The filter and the order of the friends list, in the server's codes. The titles are looked up where they are
 * shown: compliance mode, which may be switched on at any moment, has others for the same codes.
 */
export type FilterSortValue = { type: TagType; orderBy: string; orderWay: string }

/** A tag with the sort chosen for it, or with its usual one. */
export function toValue({ type, sorts }: CustomerTag, sort = sorts.find(isDefault)): FilterSortValue {
  return { type, orderBy: sort?.orderBy ?? '', orderWay: sort?.orderWay ?? '' }
}
const isDefault = ({ defaultSelected }: CustomerSort) => defaultSelected

export const PUBLIC_START_VALUE = toValue(PUBLIC_CUSTOMER_CATEGORY.tags[0]!)
export const PRIVATE_START_VALUE = toValue(PRIVATE_CUSTOMER_CATEGORY.tags[0]!)

type ListKind = { isComplianceOpen: boolean; isSelectPrivateGroup: boolean }

/** The tags that the advisor can choose from. */
export function offeredCategories({ isComplianceOpen, isSelectPrivateGroup }: ListKind): CustomerCategory[] {
  if (isComplianceOpen) return [COMPLIANCE_CUSTOMER_CATEGORY]
  if (isSelectPrivateGroup) return [PRIVATE_CUSTOMER_CATEGORY]
  return [PUBLIC_CUSTOMER_CATEGORY, PRODUCT_CATEGORY, TRADE_CATEGORY]
}

/** The value's tag, or the first one where it isn't among them. */
export function selectedTag(categories: CustomerCategory[], { type }: FilterSortValue): CustomerTag {
  const tags = categories.flatMap((category) => category.tags)
  return tags.find((tag) => tag.type === type) ?? tags[0]!
}

export function selectedSort({ sorts }: CustomerTag, { orderBy, orderWay }: FilterSortValue): CustomerSort {
  return sorts.find((sort) => sort.orderBy === orderBy && sort.orderWay === orderWay) ?? sorts[0]!
}

export function titlesOf(value: FilterSortValue, kind: ListKind) {
  // A tag stays chosen even if compliance mode no longer offers it.
  const tag = selectedTag([...offeredCategories(kind), ...ALL_CATEGORIES], value)
  return { tagTitle: tag.title, sortTitle: selectedSort(tag, value).title }
}

const ALL_CATEGORIES = [PUBLIC_CUSTOMER_CATEGORY, PRIVATE_CUSTOMER_CATEGORY, PRODUCT_CATEGORY, TRADE_CATEGORY]
