import type { MonthPay } from '@/core/requests/plannerEarnings'
import type { Figure } from '@/platform/money'

/** The parts of a month's pay in the groups in which they are shown. */
export function payBlocks(pay: MonthPay, other: Figure) {
  return [
    {
      rows: [
        ['浮动薪酬', pay.salary],
        ['FAOT绩效', pay.performance],
      ],
    },
    {
      rows: [
        ['公募服务费', pay.gmServiceFee],
        ['账户奖励', pay.accountAward],
        ['私募认购费', pay.smPurchaseFee],
        ['私募管理费', pay.smManageFee],
        ['私募业绩分成', pay.smPerformanceShare],
        ['公私募方案奖励', pay.gsmProgramAward],
      ],
      note: '公私募数据在次月15日内更新',
    },
    { rows: [['其他', other]], note: '其他项目合并费用在次次月15日内更新' },
  ] satisfies { rows: [string, Figure][]; note?: string }[]
}
