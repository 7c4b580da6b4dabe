/*
 * Loads one notice by its id and shows the title and date as native text above a web page with the
 * content. The server's content is only a fragment, so `noticePage` wraps it in a full document
 * with the app's colors and font. `useLoad` supplies the state for the container, and its
 * `refresh` is what a press on the error runs.
 */
import { StyleSheet } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestNoticeDetail } from '@/core/requests/notices'
import { useLoad } from '@/core/useLoad'
import { appAtRest } from '@/platform/afterInteractions'
import { WebPage } from '@/platform/WebPage'
import { colors, dimensions, fontWeights, stylez } from '@/res'
import { pageFont } from '@/res/pageFont'
import { NOTIC_DETAIL, type NoticDetailRouteParams } from './noticDetailRoute'

function NoticDetailScreen({ route: { params } }: ScreenProps<NoticDetailRouteParams>) {
  const { type, data, refresh } = useLoad(async () => {
    const loaded = await requestNoticeDetail({ id: params.newsId })
    // The request starts at once, and only the handing over of its result waits for `appAtRest`,
    // so the web page isn't mounted before then. A failed request skips the wait.
    await appAtRest()
    return loaded
  })

  // The container's children are evaluated here whatever state it shows, so `data` must be checked
  // before its title is read.
  return (
    <Scaffold titleBar={{ title: '公告' }}>
      <StatefulContainer type={type} onErrorPress={refresh}>
        {data && (
          <ScrollView contentContainerStyle={stylez.flex1}>
            <Text accessibilityRole="header" style={styles.title}>
              {data.title}
            </Text>
            <Text style={styles.time}>{data.pubData}</Text>
            <Divider />
            <WebPage source={{ html: noticePage(data.content) }} style={stylez.flex1} disableScripts />
          </ScrollView>
        )}
      </StatefulContainer>
    </Scaffold>
  )
}

/**
 * The content is inserted unescaped because its markup is meant to be rendered, and the `WebPage`
 * above has scripts disabled. Sizes are in rem: with a root size of 16 px, a line is 25.6 px high
 * and the padding is 6.4 px. The first element loses its top margin so that it doesn't add to this
 * padding, and wide images shrink to the column.
 */
const noticePage = (content: string) => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="initial-scale=1.0, maximum-scale=1.0, user-scalable=0">
<style>
  body { color: ${colors.content}; font-family: ${pageFont}; }
  body > div { padding: 0.4rem; font-size: 1rem; line-height: 1.6rem; }
  body > div > :first-child { margin-top: 0; }
  img { max-width: 100%; }
</style>
</head>
<body><div>${content}</div></body>
</html>`

const styles = StyleSheet.create({
  title: {
    marginTop: dimensions.h,
    marginHorizontal: dimensions.h,
    fontSize: 18,
    fontWeight: fontWeights.Semibold,
    textAlign: 'center',
    color: colors.title,
  },
  time: { marginTop: 12, marginBottom: dimensions.h, fontSize: 14, textAlign: 'center', color: colors.content },
})

export const STACK_CONFIG = { name: NOTIC_DETAIL, component: NoticDetailScreen }
