import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestHotQuestionList, requestLevelTwoMenuList } from '@/core/requests/helpCenter'
import { type HelpCenterLists, setHelpCenterMenuAndHotList } from '@/core/store/slices/helpCenterMenuAndHotList'
import { useCopiedLoad } from '@/core/store/useCopiedLoad'
import { colors, dimensions, fontWeights } from '@/res'
import { pushToHelpCenterQuestionDetailWeb } from '@/web/fixedPages'
import { HelpRow } from './HelpRow'
import { HELP_CENTER, pushToHelpCenterLevelThreeScreen } from './helpCenterRoute'

async function requestLists(): Promise<HelpCenterLists> {
  const [menus, hots] = await Promise.all([requestLevelTwoMenuList(), requestHotQuestionList()])
  return { menus, hots: hots ?? [] }
}

const isEmpty = ({ menus, hots }: HelpCenterLists) => menus.length + hots.length === 0

function HelpCenterScreen({ navigation }: ScreenProps) {
  const { type, data, load } = useCopiedLoad({
    copy: ({ helpCenterMenuAndHotList: lists }) => (isEmpty(lists) ? undefined : lists),
    request: requestLists,
    keep: ({ menus, hots }) => setHelpCenterMenuAndHotList(menus, hots),
  })
  const { menus, hots } = data ?? { menus: [], hots: [] }
  return (
    <Scaffold useScrollViewAsBody titleBar={{ title: '帮助中心', bottomLine: true }} scrollView={SCROLL}>
      <StatefulContainer type={data && isEmpty(data) ? 'empty' : type} onErrorPress={load}>
        {menus.map(({ SUB_COL_NAME: title, SUB_COL_CODE: colCode }, index) => (
          <View key={colCode}>
            {index > 0 && <Divider wingLeft={dimensions.h} />}
            <HelpRow
              isBold
              text={title}
              onPress={() => pushToHelpCenterLevelThreeScreen(navigation, { title, colCode })}
            />
          </View>
        ))}
        {hots.length > 0 && (
          <>
            <Divider size="middle" />
            <Text style={styles.hot}>热门问题</Text>
          </>
        )}
        {hots.map(({ title, news_id }) => (
          <View key={news_id}>
            <HelpRow
              text={title}
              onPress={() => pushToHelpCenterQuestionDetailWeb(navigation, { newsId: news_id, type: '1' })}
            />
            <Divider wingLeft={dimensions.h} />
          </View>
        ))}
      </StatefulContainer>
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: HELP_CENTER, component: HelpCenterScreen }

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 32 },
  hot: {
    paddingTop: 18,
    paddingBottom: 6,
    paddingHorizontal: dimensions.h,
    fontSize: 16,
    fontWeight: fontWeights.Bold,
    color: colors.title,
  },
})

const SCROLL = { contentContainerStyle: styles.page }
