import { trackVqFreedomIntroButton, trackVqFreedomIntroView } from '@/platform/trackers'
import { GuidePage } from '@/screens/planning/widgets/GuidePage'

export const AnimGuideFragment = ({ onStartPress }: { onStartPress: () => void }) => (
  <GuidePage guide={GUIDE} onStartPress={onStartPress} />
)

const GUIDE = {
  title: '财务自由计划',
  subtitle: '投投是道，财务自由',
  text: '每个人心中对“自由”都有一杆秤，而活在当下、活得明白却是每个人在人生的各个阶段应有的追逐目标。放眼未来，慢慢变富，在满足了各类家庭责任的理财规划后，为自己的人生设置合理的目标，跟财富一起做时间的朋友，方为人生赢家。',
  note: '您正在制定财务自由计划，需要录入好友的计划名称、目标金额、投资计划等内容。预计需要3-5分钟。',
  trackView: trackVqFreedomIntroView,
  trackStart: trackVqFreedomIntroButton,
}
