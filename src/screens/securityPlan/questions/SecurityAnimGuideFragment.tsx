/*
 * Fills the shared guide page with the texts and trackers of the security plan and passes the
 * start press on to the parent.
 */
import { trackVqInsuranceIntroButton, trackVqInsuranceIntroView } from '@/platform/trackers'
import { type Guide, GuidePage } from '@/screens/planning/widgets/GuidePage'

/** Introduces the security plan. */
export const SecurityAnimGuideFragment = ({ onStartPress }: { onStartPress: () => void }) => (
  <GuidePage guide={GUIDE} onStartPress={onStartPress} />
)

/**
 * Kept outside the component, so each render passes the same object.
 */
const GUIDE: Guide = {
  title: '安全保障计划',
  subtitle: '有备而来，无惧风险',
  text: '人的一生所面对的风险可划分为人身风险、财产风险、责任风险三大类。安全保障计划就是为了帮助您识别、衡量、准备未来可能将要面对的人生风险，提前做好风险应对规划，最大程度地降低风险到来时对人生造成的冲击。',
  note: '正在制定的安全保障规划，需要录入好友的基础信息、日常开销、社保情况、投资计划等内容。预计需要3-5分钟。',
  trackView: trackVqInsuranceIntroView,
  trackStart: trackVqInsuranceIntroButton,
}
