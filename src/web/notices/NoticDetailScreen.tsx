import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { Scaffold } from '@/components/Scaffold'
import { StatefulContainer } from '@/components/StatefulContainer'
import type { StatefulType } from '@/components/statefulType'
import type { ScreenProps } from '@/core/navigation'
import { type NoticeDetail, requestNoticeDetail } from '@/core/requests/notices'
import { afterInteractions } from '@/platform/afterInteractions'
import { WebPage } from '@/platform/WebPage'
import { colors, dimensions, stylez } from '@/res'
import { NOTIC_DETAIL, type NoticDetailRouteParams } from './noticDetailRoute'

function NoticDetailScreen({ route: { params } }: ScreenProps<NoticDetailRouteParams>) {
  const [face, setFace] = useState<StatefulType>('loading')
  const [notice, setNotice] = useState<NoticeDetail | null>(null)

  const load = () => {
    requestNoticeDetail({ id: params.newsId }).then(
      (loaded) =>
        afterInteractions(() => {
          setNotice(loaded)
          setFace('content')
        }),
      () => setFace('error'),
    )
  }
  const loadAtOnce = useEffectEvent(load)
  useEffect(() => loadAtOnce(), [])

  return (
    <Scaffold titleBar={{ title: '公告' }}>
      <StatefulContainer type={face} onErrorPress={load}>
        {notice && (
          <ScrollView contentContainerStyle={stylez.flex1}>
            <Text accessibilityRole="header" style={styles.title}>
              {notice.title}
            </Text>
            <Text style={styles.time}>{notice.pubData}</Text>
            <Divider />
            <WebPage source={{ html: noticePage(notice.content) }} style={stylez.flex1} disableScripts />
          </ScrollView>
        )}
      </StatefulContainer>
    </Scaffold>
  )
}

const noticePage = (content: string) => `<!doctype html>
<html>
<head><meta charset="utf-8"><meta name="viewport" content="initial-scale=1.0, maximum-scale=1.0, user-scalable=0"></head>
<body><div style="font-size: 1.0rem; line-height: 1.6rem; padding: 0.4rem">${content}</div></body>
</html>`

const styles = StyleSheet.create({
  title: {
    marginTop: dimensions.h,
    marginHorizontal: dimensions.h,
    fontSize: 18,
    textAlign: 'center',
    color: colors.title,
  },
  time: { marginTop: 12, marginBottom: dimensions.h, fontSize: 14, textAlign: 'center', color: colors.content },
})

export const STACK_CONFIG = { name: NOTIC_DETAIL, component: NoticDetailScreen }
