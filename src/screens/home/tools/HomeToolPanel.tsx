import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import type { Navigation } from '@/core/navigation'
import { ApplicationCode } from '@/core/requests/applications'
import type { WhiteListTestStatus } from '@/core/requests/whiteList'
import { trackHomeIcon } from '@/platform/trackers'
import { dimensions } from '@/res'
import { dispatchToolEntryPress, type ToolEntryPress } from './dispatchToolEntryPress'
import { pushToEditApplicationScreen } from './editApplicationRoute'
import { HomeToolButton } from './HomeToolButton'
import { getToolEntryConfig } from './toolEntries'
import { useHomeTools } from './useHomeTools'

type HomeToolPanelProps = {
  visit: number
  /** The number of new posters, shown on the posters' button. */
  newPortCount: number
  testStatus: WhiteListTestStatus | null
  dialogModalRef: ToolEntryPress['dialogModalRef']
}

/** The tools chosen for the home tab, and "更多" for all others. */
export function HomeToolPanel({ visit, newPortCount, testStatus, dialogModalRef }: HomeToolPanelProps) {
  const navigation = useNavigation<Navigation>()
  const { toolCodes, sjkbType } = useHomeTools(visit)

  const press = (code: string, text: string) => {
    trackHomeIcon({ home_icon_name: text })
    if (code === ApplicationCode.More) return pushToEditApplicationScreen(navigation, { testStatus })
    dispatchToolEntryPress(navigation, {
      code,
      dialogModalRef,
      isFromApplication: false,
      privateWhitelistTestStatus: testStatus,
      sjkbType,
    })
  }
  return (
    <View style={styles.panel}>
      {[...toolCodes, ApplicationCode.More].map((code) => {
        const tool = getToolEntryConfig(code)
        return (
          tool && (
            <HomeToolButton
              key={code}
              icon={tool.iconHome}
              text={tool.text}
              count={code === ApplicationCode.CustomerPoster ? newPortCount : 0}
              onPress={() => press(code, tool.text)}
            />
          )
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 18, paddingHorizontal: dimensions.h, paddingVertical: 16 },
})
