import { Divider } from '@/components/Divider'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestLevelThreeMenuList } from '@/core/requests/helpCenter'
import { dimensions } from '@/res'
import { pushToHelpCenterQuestionDetailWeb } from '@/web/fixedPages'
import { HelpRow } from './HelpRow'
import { HELP_CENTER_LEVEL_THREE, type HelpCenterLevelThreeParams } from './helpCenterRoute'

function HelpCenterLevelThreeScreen({ navigation, route }: ScreenProps<HelpCenterLevelThreeParams>) {
  const { title, colCode } = route.params
  const load = ({ pageToLoad, pageSize }: PageLoad) => {
    const page = { page: String(pageToLoad), rows: String(pageSize) }
    return requestLevelThreeMenuList({ key: colCode, searchType: '2', ...page })
  }
  return (
    <Scaffold titleBar={{ title, bottomLine: true }}>
      <LoadMoreList
        onLoad={load}
        keyExtractor={({ NEWS_ID }) => NEWS_ID}
        renderFlatItem={({ item: { NEWS_ID, NEWS_TITLE } }) => (
          <>
            <HelpRow
              text={NEWS_TITLE}
              onPress={() => pushToHelpCenterQuestionDetailWeb(navigation, { newsId: NEWS_ID, type: '1' })}
            />
            <Divider wingLeft={dimensions.h} />
          </>
        )}
      />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: HELP_CENTER_LEVEL_THREE, component: HelpCenterLevelThreeScreen }
