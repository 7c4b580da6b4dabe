import { trackVqEducationIntroButton, trackVqEducationIntroView } from '@/platform/trackers'
import { GuidePage } from '@/screens/planning/widgets/GuidePage'
import { FAMILY_GUIDE } from '../familyGuide'

export const AnimGuideFragment = ({ onStartPress }: { onStartPress: () => void }) => (
  <GuidePage guide={GUIDE} onStartPress={onStartPress} />
)

const GUIDE = {
  ...FAMILY_GUIDE,
  subtitle: '子女教育，从投开始',
  note: '正在制定的子女教育规划，需要录入好友子女的基本情况、教育阶段、投资计划等内容。预计需要3-5分钟。',
  trackView: trackVqEducationIntroView,
  trackStart: trackVqEducationIntroButton,
}
