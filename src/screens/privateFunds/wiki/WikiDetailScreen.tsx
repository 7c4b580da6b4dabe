import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { KQButton } from '@/components/KQButton'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { SafeAreaBottom } from '@/components/SafeAreaBottom'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestWikiArticleDetail } from '@/core/requests/wiki'
import { useLoad } from '@/core/useLoad'
import { escapeUrlValue } from '@/platform/urls'
import { WebPage } from '@/platform/WebPage'
import { colors } from '@/res'
import { shareFundPage } from '../shareFundPage'
import { WIKI_DETAIL, type WikiDetailParams } from './privateWikiRoute'

function WikiDetailScreen({ route }: ScreenProps<WikiDetailParams>) {
  const { articleId, title, htmlContent = '' } = route.params
  const article = useLoad(() => requestWikiArticleDetail(articleId), htmlContent ? null : articleId)
  const sheet = useRef<ShareModalHandle>(null)
  const html = htmlContent || article.data?.content
  const share = () =>
    shareFundPage(sheet.current, {
      path: `/private/baike?articleId=${escapeUrlValue(articleId)}`,
      title,
      description: '你想知道的，都在这里！',
    })
  return (
    <Scaffold titleBar={{ title, bottomLine: true }} modals={<ShareModal ref={sheet} />}>
      {html ? (
        <>
          <WebPage source={{ html: articlePage(html) }} style={styles.page} disableScripts />
          <SafeAreaBottom>
            <KQButton gradient text="马上分享" style={styles.button} onPress={share} />
          </SafeAreaBottom>
        </>
      ) : (
        <StatefulContainer type={article.type === 'content' ? 'empty' : article.type} onErrorPress={article.load} />
      )}
    </Scaffold>
  )
}

/** Limits pictures to the width of the phone: they were drawn for wider pages. */
const articlePage = (html: string) => `<!DOCTYPE html><html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width,initial-scale=1.0, minimum-scale=1.0, maximum-scale=1.0, user-scalable=no">
<style>body{margin:0 16px;padding:0.2rem 0 1rem;font:16px/1.75 sans-serif;color:${colors.title};overflow-wrap:anywhere}</style>
</head><body>${html.replaceAll('<img', '<img style="max-width:100%;height:auto"')}</body></html>`

const styles = StyleSheet.create({ page: { flex: 1 }, button: { marginVertical: 8, borderRadius: 24 } })

export const STACK_CONFIG = { name: WIKI_DETAIL, component: WikiDetailScreen }
