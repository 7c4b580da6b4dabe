import { KYCOrderStatus, type KycOrderDetail } from '@/core/requests/expertOrders'

type OrderState = {
  name: string
  /** The main button's text, and the link below it. */
  action: string
  link?: string
}

const states: Record<string, OrderState> = {
  [KYCOrderStatus.KYCUnconfigured]: { name: '失效', action: '查看KYC内容' },
  [KYCOrderStatus.KYCInProgress]: { name: 'KYC进行中', action: '继续KYC内容' },
  [KYCOrderStatus.KYCUnselectExpert]: { name: '未选择专家', action: '选择专家', link: '继续KYC内容' },
  [KYCOrderStatus.KYCMissed]: { name: '未接单', action: '撤单', link: '查看KYC内容' },
  [KYCOrderStatus.KYCMaking]: { name: '制作中', action: '查看KYC内容' },
  [KYCOrderStatus.KYCRevising]: { name: '修改中', action: '前往完善KYC内容' },
  [KYCOrderStatus.KYCTobeConfirmed]: { name: '待确认', action: '确认接收方案', link: '查看KYC内容' },
  [KYCOrderStatus.KYCCompleted]: { name: '订单完成', action: '查看KYC内容' },
}
export const orderStateNameByType = (status: string) => states[status]?.name ?? ''
export const generateTitleByStatus = (status: string) => states[status]?.action ?? '查看KYC内容'
export const linkByStatus = (status: string) => states[status]?.link

/** Orders in a state below 2 have no expert yet. */
export const expertOf = ({ status, expertUserCname }: { status: string; expertUserCname: string }) =>
  Number(status) < 2 ? '未选择' : expertUserCname || '--'

const isMan = ({ memberSex }: KycOrderDetail['myself']) => Number(memberSex) === 1
export const sexName = (member: KycOrderDetail['myself']) => (isMan(member) ? '男' : '女')
export const reportTitle = (member: KycOrderDetail['myself']) =>
  `${member.memberName}${isMan(member) ? '先生' : '小姐'}家庭资产配置建议书`

/** The server's path begins with a folder on its own disk, which isn't part of the address. */
export const reportPath = (path: string) => path.replace('/mydata/KQTFileMng', '')
