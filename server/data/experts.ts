import { avatar } from './pictures'

/** An expert who writes reports on a family's money. */
export type Expert = {
  id: string
  name: string
  picture: string
  /** Out of 5; null if there are no ratings yet. */
  score: number | null
  orderCount: number
  description: string
  labels: string[]
}

export const experts: Expert[] = [
  {
    id: '90001',
    name: '顾知夏',
    picture: avatar('顾知夏'),
    score: 4.8,
    orderCount: 326,
    description:
      '从业十四年，先后任职于银行私人银行部与家族办公室，擅长为企业主家庭梳理资产负债、设计传承与保障方案，报告条理清晰，客户听得懂。',
    labels: ['家族传承', '资产配置', '保险规划'],
  },
  {
    id: '90002',
    name: '周砚书',
    picture: avatar('周砚书'),
    score: 4.5,
    orderCount: 188,
    description: '专注子女教育与养老现金流规划，善于用简单的图表说明长期投资的意义。',
    labels: ['教育规划', '养老规划'],
  },
  {
    id: '90003',
    name: '许闻笙',
    picture: '',
    score: null,
    orderCount: 0,
    description: '新加入的投资顾问，曾负责公募基金组合的研究与跟踪。',
    labels: [],
  },
]
