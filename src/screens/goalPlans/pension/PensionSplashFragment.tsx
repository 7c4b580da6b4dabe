import { trackVqPensionIntroButton, trackVqPensionIntroView } from '@/platform/trackers'
import { GuidePage } from '@/screens/planning/widgets/GuidePage'
import { FAMILY_GUIDE } from '../familyGuide'

export const PensionSplashFragment = ({ onStartPress }: { onStartPress: () => void }) => (
  <GuidePage guide={GUIDE} onStartPress={onStartPress} />
)

const GUIDE = {
  ...FAMILY_GUIDE,
  subtitle: '鸿运当头，养老无忧',
  note: '正在制定的养老计划，需要录入好友的基础信息、日常开销、社保情况、投资计划等内容。预计需要3-5分钟。',
  trackView: trackVqPensionIntroView,
  trackStart: trackVqPensionIntroButton,
}
