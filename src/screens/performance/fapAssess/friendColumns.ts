/*
 * Describes the columns of the two tables of friends: title, width and how a row becomes text.
 * `known` and `shown` treat the number 0 as unknown, but keep the text "0" as a real zero.
 */
import type { MonthAddCustomerLists } from '@/core/requests/assessment'
import { conversionUnit } from '@/platform/formatters'
import { dimensions } from '@/res'
import { known, shown } from '../figures'
import type { PeopleColumn } from '../months/PeopleTable'

/**
 * The keys are texts because they serve as route keys in the tab view.
 */
export const FriendsTabKey = { TransactionDetails: '0', NotTradingFriends: '1' } as const

type TradingFriend = MonthAddCustomerLists['customerTradingList'][number]
type IdleFriend = MonthAddCustomerLists['customerNotTradingList'][number]

export const transactionColumns: PeopleColumn<TradingFriend>[] = [
  { title: '姓名', width: 70, text: ({ userName }) => shown(userName) },
  { title: '非货基交易规模', width: 85, text: ({ fhuoAmountMonthZb }) => conversionUnit(known(fhuoAmountMonthZb)) },
  { title: '私募交易规模', width: 85, text: ({ smStamountMonth }) => conversionUnit(known(smStamountMonth)) },
  { title: '月度交易规模', width: 80, text: ({ allAmountMonth }) => conversionUnit(known(allAmountMonth)) },
]

/**
 * The widths here depend on the screen, with 40 left over beside the columns. With a `cw` of 350
 * the other two get (350 - 90 - 40) / 2 = 110 each.
 */
const NAME_WIDTH = 90
/** The width of each of the other two columns. */
const HALF = (dimensions.cw - NAME_WIDTH - 40) / 2

export const notTradingColumns: PeopleColumn<IdleFriend>[] = [
  { title: '姓名', width: NAME_WIDTH, text: ({ userName }) => shown(userName) },
  { title: '当前存量', width: HALF, text: ({ totalAmount }) => conversionUnit(known(totalAmount)) },
  { title: '最后交易时间', width: HALF, text: ({ latestInvestDateStr }) => shown(latestInvestDateStr) },
]
