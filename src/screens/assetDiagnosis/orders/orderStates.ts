import type { KycOrderDetail } from '@/core/requests/expertOrders'

type OrderState = {
  name: string
  /** What the advisor can do about it, and what else than that. */
  action: string
  link?: string
}

const states: Record<string, OrderState> = {
  '-1': { name: '失效', action: '查看KYC内容' },
  '0': { name: 'KYC进行中', action: '继续KYC内容' },
  '1': { name: '未选择专家', action: '选择专家', link: '继续KYC内容' },
  '2': { name: '未接单', action: '撤单', link: '查看KYC内容' },
  '3': { name: '制作中', action: '查看KYC内容' },
  '4': { name: '修改中', action: '前往完善KYC内容' },
  '5': { name: '待确认', action: '确认接收方案', link: '查看KYC内容' },
  '6': { name: '订单完成', action: '查看KYC内容' },
}
export const orderState = (status: string): OrderState => states[status] ?? { name: '', action: '查看KYC内容' }

/** The first states come before the choice of an expert. */
export const expertOf = ({ status, expertUserCname }: { status: string; expertUserCname: string }) =>
  Number(status) < 2 ? '未选择' : expertUserCname || '--'

const isMan = ({ memberSex }: KycOrderDetail['myself']) => Number(memberSex) === 1
export const sexName = (member: KycOrderDetail['myself']) => (isMan(member) ? '男' : '女')
export const reportTitle = (member: KycOrderDetail['myself']) =>
  `${member.memberName}${isMan(member) ? '先生' : '小姐'}家庭资产配置建议书`

/** The server names the folder on its own disk as well. */
export const reportPath = (path: string) => path.replace('/mydata/KQTFileMng', '')
