import { ShareType } from '@/core/requests/planShares'
import { trackVqEducationProjectView, trackVqFreedomProjectView, trackVqPensionProjectView } from '@/platform/trackers'

/** The titles and texts of each kind of result, and the page that customers see. */
export const resultKinds = {
  pension: {
    title: '养老计划',
    reportName: '养老计划',
    trackView: trackVqPensionProjectView,
    proposal: { type: ShareType.PENSION, path: '/wechat/#/miravo/pension', title: '养老计划配置建议书' },
    deletion: { running: '正在删除...', done: '删除成功' },
  },
  education: {
    title: '子女教育计划',
    reportName: '子女教育',
    trackView: trackVqEducationProjectView,
    proposal: { type: ShareType.EDUCATION, path: '/wechat/#/miravo/education', title: '子女教育配置建议书' },
    deletion: { running: '删除中...', done: '删除成功' },
  },
  freedom: {
    title: '财务自由计划',
    reportName: '财务自由',
    trackView: trackVqFreedomProjectView,
    proposal: { type: ShareType.FREEDOM, path: '/wechat/#/miravo/financialfree', title: '财务自由配置建议书' },
    deletion: { running: '删除中...', done: '方案删除成功' },
  },
}
export type ResultKind = keyof typeof resultKinds
