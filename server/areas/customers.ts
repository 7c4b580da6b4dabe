/*
 * Lists the friends of an advisor, either filtered and sorted with totals, or searched by text.
 * Both calls build the complete result first and cut out the page last, so totals and counts
 * describe all matches and not just the visible rows.
 */
import { type Area, ok, page } from '../area'
import { customerRows } from '../data/customerRows'
import { day } from '../data/days'
import { isMoney, isPortfolio, isSingleFund } from '../data/friendFacts'
import { friendsOf, stock } from '../data/friends'
import { groupsOf } from '../data/groups'

/** The friends list. */
export const area: Area = {
  rest: {
    '/wd/achievements/cusManagement': (call) => {
      const { advisor, params } = call
      const { GROUP_ID, TYPE, ORDER_BY, ORDER_WAY } = params
      // Keeps two cases apart: without a group the value is undefined, while an unknown group
      // gives an empty list. Ids are compared as text because parameters are text.
      const friendIds = GROUP_ID
        ? (groupsOf(advisor).find(({ id }) => String(id) === GROUP_ID)?.friendIds ?? [])
        : undefined
      const rows = customerRows(advisor, { tag: TYPE, orderBy: ORDER_BY, orderWay: ORDER_WAY, friendIds })
      const isPrivateTag = ['14', '36', '37'].includes(TYPE ?? '')
      // Picks the column to add up. Compliance mode comes first, whatever the tag is.
      const scale = advisor.isComplianceOn ? 'HOT_VALUE' : isPrivateTag ? 'STOCK_AMOUNT' : 'FUND_STOCK_AMOUNT'
      const sum = rows.reduce((total, row) => total + row[scale], 0)
      // In compliance mode the sum stays a number; otherwise it becomes text, such as 1234567.5 as
      // "1,234,567.50".
      return ok({
        ...page(call, rows),
        stats: {
          sumAmout: advisor.isComplianceOn
            ? sum
            : sum.toLocaleString('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 2 }),
          customerCount: rows.filter((row) => row.FUND_STOCK_AMOUNT + row.STOCK_AMOUNT > 0).length,
        },
        date: day(1),
      })
    },
    /** The search by name or phone number. */
    '/wd/WdCustomer/wdCustomersPage': (call) => {
      const text = call.params.CUST_NAME ?? ''
      // A name matches only if the friend is verified, in line with the blank name in the rows. An
      // empty text is contained in any phone number, so it finds everybody.
      const found = friendsOf(call.advisor).filter(
        ({ isVerified, name, phone }) => (isVerified && name.includes(text)) || phone.includes(text),
      )
      const { total, rows } = page(call, found)
      return ok({
        TOTAL: total,
        rows: rows.map((friend) => ({
          USER_ID: friend.id,
          REALNAME: friend.isVerified ? friend.name : '',
          PHONENUM: friend.phone,
          TAVRICTOU_SUMAMOUNT: stock(friend, isPortfolio),
          FUND_SUMAMOUNT: stock(friend, isSingleFund),
          USEABLE_SUMAMOUNT: stock(friend, isMoney),
        })),
      })
    },
  },
}
