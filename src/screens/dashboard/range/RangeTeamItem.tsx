/*
 * Turns the figures of one team or advisor into a card, with a layout that depends on the role.
 * Leaders get four figures in two blocks; other roles get the three of bookCells. The title and
 * the press action come from the caller, so the same card serves more than one list.
 */
import { LoginPermissionType } from '@/core/requests/dashboard'
import type { RangeTeam } from '@/core/requests/manageRange'
import { formatMoney } from '@/platform/formatters'
import { FigureGrid, FigureRows } from '../FigureCells'
import { formatCount, formatNewCount, formatStockScale } from '../figures'
import { RangeCard } from './RangeCard'
import { bookCells } from './rangeCells'

type RangeTeamItemProps = {
  title: string
  rangeDetail: RangeTeam
  /**
   * Null is allowed and gets the shorter layout, like each role other than FZR.
   */
  permissionType: LoginPermissionType | null
  onPress: () => void
}

/** A team or one of its advisors. Only leaders see the number of new friends. */
export function RangeTeamItem({ title, rangeDetail, permissionType, onPress }: RangeTeamItemProps) {
  // The stock is formatted by role as well: formatCount for leaders, formatMoney for the rest. The
  // leader cells are written out here because their order and grouping differ from bookCells.
  return (
    <RangeCard title={title} onPress={onPress}>
      {permissionType === LoginPermissionType.FZR ? (
        <>
          <FigureGrid
            cells={[
              { title: '存量客户', value: formatCount(rangeDetail.allStockUser) },
              { title: '月新增投资客户数', value: formatNewCount(rangeDetail.fhuoInvestUserMonth) },
            ]}
          />
          <FigureRows
            hasTopLine
            cells={[
              { title: '月新增投资规模', value: formatStockScale(rangeDetail.allAmountMonth) },
              { title: '存量规模', value: formatCount(rangeDetail.allStockAmount) },
            ]}
          />
        </>
      ) : (
        <FigureRows cells={bookCells(rangeDetail, formatMoney)} />
      )}
    </RangeCard>
  )
}
