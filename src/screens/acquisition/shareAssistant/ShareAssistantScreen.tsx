import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text, TextInput } from '@/components/basics'
import { KQButton } from '@/components/KQButton'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { clipboard } from '@/platform/clipboard'
import { colors, dimensions, fontWeights, images } from '@/res'
import { pushToShareArticleWeb } from '@/web/fixedPages'
import { isArticleLink } from './articleLink'
import { SHARE_ASSISTANT } from './shareAssistantRoute'

const steps = [
  '1. 在任意微信公众号内选择您想分享的文章，点击文章右上角的分享图标，在下方弹出的菜单内选择“复制链接”；',
  '2. 您需要登录OrvelaAPP，进入“展业中心-文章分享助手”，并在搜索框内粘贴对应的文章链接(仅可分享微信文章)；',
  '3. 预览文章，系统将在文章底部增加带有您专属链接的Tavric基金APP下载地址；',
  '4. 您可选择直接分享给微信好友，也可分享至您的微信朋友圈。',
]
const notes = ['* 本次说明以iphone作为示例，所有手机用户请按相同步骤进行操作', '* 仅支持微信公众号文章']

/** Shares an article from WeChat with the advisor's own link below it. */
function ShareAssistantScreen({ navigation }: ScreenProps) {
  const [link, setLink] = useState('')
  const isReady = isArticleLink(link)
  useEffect(() => {
    clipboard.read().then(
      (copied) => isArticleLink(copied) && setLink((typed) => typed || copied),
      () => {}, // the advisor can still paste it
    )
  }, [])

  const share = () => {
    // Otherwise the next visit would offer the same article again.
    clipboard.write('').catch(() => {})
    pushToShareArticleWeb(navigation, { shareUrl: link })
  }
  return (
    <Scaffold useScrollViewAsBody titleBar={{ title: '文章分享助手' }} style={styles.body}>
      <View style={styles.box}>
        <TextInput
          multiline
          value={link}
          onChangeText={setLink}
          placeholder="粘贴微信文章链接，获取好友访问记录"
          placeholderTextColor={colors.placeholderGrey}
          style={styles.field}
        />
        {link !== '' && (
          <KQTouchableOpacity aria-label="清除" hitSlop={dimensions.hitSlop} onPress={() => setLink('')}>
            <Image source={images.icClear} style={styles.clear} />
          </KQTouchableOpacity>
        )}
      </View>
      <Text style={styles.warning}>{link !== '' && !isReady && '仅支持微信公众号文章'}</Text>
      <KQButton text="一键分享" gradient size="none" disable={!isReady} style={styles.button} onPress={share} />
      <Text style={styles.heading}>如何收录文章</Text>
      {steps.map((step) => (
        <Text key={step} style={styles.step}>
          {step}
        </Text>
      ))}
      <Image source={images.icArticleGuidelines} style={styles.guide} />
      {notes.map((note) => (
        <Text key={note} style={styles.note}>
          {note}
        </Text>
      ))}
      <View style={styles.end} />
    </Scaffold>
  )
}

const GUIDE = dimensions.sw - 80

const styles = StyleSheet.create({
  body: { paddingHorizontal: dimensions.h },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 16,
    padding: 14,
    borderRadius: 8,
    backgroundColor: colors.background,
  },
  field: { flex: 1, minHeight: 46, padding: 0, fontSize: 16, lineHeight: 23, color: colors.title },
  clear: { width: 16, height: 16 },
  warning: { height: 30, fontSize: 13, lineHeight: 30, color: colors.warning },
  button: { borderRadius: 24 },
  heading: {
    marginTop: 48,
    marginBottom: 24,
    fontSize: 20,
    fontWeight: fontWeights.Bold,
    textAlign: 'center',
    color: colors.title,
  },
  step: { marginBottom: 16, fontSize: 16, lineHeight: 25, color: colors.content },
  guide: { alignSelf: 'center', width: GUIDE, height: (GUIDE * 968) / 628, marginTop: 24, marginBottom: 40 },
  note: { marginBottom: 8, fontSize: 14, lineHeight: 21, color: colors.subtitle },
  end: { height: 48 },
})

export const STACK_CONFIG = { name: SHARE_ASSISTANT, component: ShareAssistantScreen }
