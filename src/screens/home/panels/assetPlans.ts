import { images } from '@/res'
import { VQPlanType } from '@/screens/planning/planningCodes'

export const assetPlans = [
  {
    text: '安全保障',
    type: VQPlanType.Security,
    title: '提前做好风险应对规划',
    subtitle: '有备而来，无惧风险',
    picture: images.icHomeSecurity,
    size: { width: 99, height: 87 },
  },
  {
    text: '子女教育',
    type: VQPlanType.ChildrensEducation,
    title: '为小孩提供多样化教育',
    subtitle: '教育规划，从投做起',
    picture: images.icHomeEducation,
    size: { width: 87, height: 101 },
  },
  {
    text: '养老计划',
    type: VQPlanType.PensionPlan,
    title: '养老，从现在开始规划',
    subtitle: '鸿运当头，养老无忧',
    picture: images.icHomePension,
    size: { width: 90, height: 101 },
  },
  {
    text: '财务自由',
    type: VQPlanType.FinancialFreedom,
    title: '跟财富一起做时间的朋友',
    subtitle: '投投是道，财务自由',
    picture: images.icHomeFinancial,
    size: { width: 95, height: 111 },
  },
] as const
