/*
 * Frames the list of morning papers with a title bar and passes the navigation on, so that the
 * list can open a paper itself.
 */
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { pushToMarketingCluesScreen } from '../marketingClues/marketingCluesRoute'
import { MorningPaperListRoute } from './MorningPaperListTab'
import { PAPERS, type PapersParams } from './papersRoute'

/** The company's morning papers. */
function PapersScreen({ navigation }: ScreenProps<PapersParams>) {
  // A text button in the title bar, which leads to the marketing clues.
  const clues = { longText: '营销线索', textSize: 14, onPress: () => pushToMarketingCluesScreen(navigation) }
  return (
    <Scaffold titleBar={{ title: 'Tavric早报', actions: [clues], bottomLine: true }}>
      <MorningPaperListRoute navigation={navigation} />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: PAPERS, component: PapersScreen }
