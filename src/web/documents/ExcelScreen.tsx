/*
 * Shows a workbook as HTML tables and offers the original file to the host through the title bar.
 * The file is parsed into one HTML page per sheet, and the state of that load decides what the
 * container shows; pressing its error view starts the same load again. Once there is data, the
 * tabs mount and each scene renders its HTML in a web view.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { TabView } from 'react-native-tab-view'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { PagerTabBar } from '@/components/tabs/PagerTabBar'
import type { ScreenProps } from '@/core/navigation'
import { useLoad } from '@/core/useLoad'
import { appAtRest } from '@/platform/afterInteractions'
import { previewInHost } from '@/platform/host'
import { WebPage } from '@/platform/WebPage'
import { colors, dimensions, stylez } from '@/res'
import { isIOS } from '@/res/device'
import { EXCEL, type ExcelRouteParams } from './excelRoute'
import { generateEncodeFileNameUri, parseExcelFile, type SheetPage } from './parseExcelFile'

/** A workbook with a tab for each sheet. */
function ExcelScreen({ route: { params } }: ScreenProps<ExcelRouteParams>) {
  const { title, fileUri } = params
  const { bottom } = useSafeAreaInsets()
  const { type, data, load } = useLoad(async () => {
    const parsed = await parseExcelFile(fileUri)
    await appAtRest() // reading a large workbook would disturb the opening of the screen
    return parsed
  })

  // iOS gets the address with its file name percent-encoded, so `报表 1.xls` goes out as
  // `%E6%8A%A5%E8%A1%A8%201.xls`. Android gets it unchanged.
  const download = () => {
    // The host itself shows an error.
    previewInHost(isIOS ? generateEncodeFileNameUri(fileUri) : fileUri)
  }
  // A workbook without sheets loads successfully, so the empty view must be chosen from the data.
  // Before there is data the comparison is false and the state of the load applies.
  return (
    <Scaffold
      safeAreaStyle={{ paddingBottom: bottom }}
      titleBar={{ title, bottomLine: true, actions: [{ text: '下载', onPress: download }] }}
    >
      <StatefulContainer type={data?.length === 0 ? 'empty' : type} onErrorPress={load}>
        {data && <SheetTabs sheets={data} />}
      </StatefulContainer>
    </Scaffold>
  )
}

/**
 * The selected tab is kept here, so it starts at the first sheet whenever this component mounts.
 * Sheet names are unique within a workbook, which lets them serve as route keys. Swiping between
 * tabs is off, so a sideways drag is left to the table, which may be wider than the screen.
 */
function SheetTabs({ sheets }: { sheets: SheetPage[] }) {
  const [index, setIndex] = useState(0)
  const routes = sheets.map(({ sheetName, sheetHtml }) => ({ key: `id_${sheetName}`, title: sheetName, sheetHtml }))
  return (
    <TabView
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      initialLayout={{ width: dimensions.sw }}
      swipeEnabled={false}
      tabBarPosition="bottom"
      commonOptions={{ labelStyle: styles.label }}
      renderScene={({ route }) => <SceneView html={route.sheetHtml} />}
      renderTabBar={(props) => (
        <PagerTabBar
          {...props}
          scrollEnabled
          style={styles.bar}
          tabStyle={styles.tab}
          inactiveColor={colors.contentLight}
          renderIndicator={() => null}
        />
      )}
    />
  )
}

/** The file may come from anywhere, so its content has no rights. */
function SceneView({ html }: { html: string }) {
  return (
    <View style={styles.scene}>
      <WebPage source={{ html }} style={stylez.flex1} disableScripts showsHorizontalScrollIndicator />
    </View>
  )
}

/**
 * The automatic tab width lets each tab fit its sheet name; together with scrollEnabled, many or
 * long names run past the edge and can be scrolled.
 */
const styles = StyleSheet.create({
  bar: { borderTopWidth: dimensions.hair, borderTopColor: colors.primary },
  tab: { width: 'auto' },
  label: { fontSize: 14 },
  scene: { flex: 1, width: dimensions.sw },
})

export const STACK_CONFIG = { name: EXCEL, component: ExcelScreen }
