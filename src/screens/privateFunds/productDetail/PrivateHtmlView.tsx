/*
 * Turns an HTML string into native text, pictures and links. The string is tidied first and then
 * rendered with the styles and renderers defined below; links are sorted by linkTarget into web
 * pages and phone numbers. Pictures resolve their own addresses and disappear if they can't be
 * loaded.
 */
import RenderHtml, { type CustomBlockRenderer, type MixedStyleDeclaration } from '@native-html/render'
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { DefaultIcon } from '@/components/DefaultIcon'
import { AutoSizeFastImage } from '@/components/media/AutoSizeFastImage'
import type { Navigation } from '@/core/navigation'
import { linking } from '@/platform/linking'
import { colors, dimensions, texts } from '@/res'
import { fontFamily } from '@/res/fontFamily'
import { pushToWebScreen } from '@/web/webRoute'
import { pictureAddress, useFileDomain } from './fundSiteFiles'
import { linkTarget, tidyHtml } from './richText'

type PrivateHtmlViewProps = { html?: string; contentColor?: string; contentFontSize?: number }

/** Shows HTML from the fund site's editor with native views. */
export function PrivateHtmlView({ html, contentColor = colors.title, contentFontSize = 16 }: PrivateHtmlViewProps) {
  // Must stay above the early return, as hooks have to run in the same order on every render, even
  // if html goes from empty to filled.
  const navigation = useNavigation<Navigation>()
  if (!html) {
    return (
      <View style={styles.empty}>
        <DefaultIcon type="no-data" />
        <Text style={styles.emptyText}>{texts.defaultNoData}</Text>
      </View>
    )
  }
  // Pages open in the app's web screen and dialer targets in the system. A link that linkTarget
  // gives no target for does nothing when pressed.
  const openLink = (href: string | undefined) => {
    const target = linkTarget(href)
    if (target?.opens === 'page') pushToWebScreen(navigation, { uri: target.address, title: '' })
    if (target?.opens === 'dialer') linking.open(target.address).catch(() => {}) // a tablet can't dial
  }
  // The line height grows with the font: size 16 gives 27.2, size 12 gives 20.4. The style serves
  // as the base and again on `p`, where a margin is added.
  const text: MixedStyleDeclaration = {
    color: contentColor,
    fontSize: contentFontSize,
    lineHeight: contentFontSize * 1.7,
    textAlign: 'justify',
  }
  // The link handler takes href from the tag's attributes, the third argument, and not the address
  // the library passes as the second, so linkTarget sees it as it stands in the HTML.
  return (
    <View style={styles.text}>
      <RenderHtml
        source={{ html: tidyHtml(html) }}
        contentWidth={dimensions.cw}
        baseStyle={{ fontFamily, ...text }}
        tagsStyles={{ p: { ...text, marginVertical: 8 }, a: LINK }}
        systemFonts={FONTS}
        renderers={RENDERERS}
        renderersProps={{ a: { onPress: (_event, _href, { href }) => openLink(href) } }}
      />
    </View>
  )
}

/**
 * This and the renderers live outside the component so that they stay the same objects between
 * renders.
 */
const FONTS = fontFamily ? [fontFamily] : undefined
const LINK: MixedStyleDeclaration = { color: colors.primary, textDecorationColor: colors.primary }

/**
 * Reads the file domain with its own hook, since RENDERERS is fixed at module level and can't hand
 * it in. A missing src or a failed load renders nothing, so no gap is left. The failure is
 * remembered per picture until it is unmounted.
 */
const Picture: CustomBlockRenderer = ({ tnode }) => {
  const domain = useFileDomain()
  const [hasFailed, setHasFailed] = useState(false)
  const src = tnode.attributes.src
  if (!src || hasFailed) return null
  return (
    <AutoSizeFastImage
      source={{ uri: pictureAddress(src, domain) }}
      width={dimensions.cw}
      defaultHeight={dimensions.cw / 2}
      priority="high"
      onError={() => setHasFailed(true)}
    />
  )
}

/** The editor's own sizes and margins are made for wide pages. */
const Figure: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => <TDefaultRenderer {...props} style={{}} />

/**
 * The keys are HTML tag names; other tags keep the library's own rendering.
 */
const RENDERERS = { img: Picture, figure: Figure }

const styles = StyleSheet.create({
  text: { paddingHorizontal: dimensions.h, paddingVertical: 12 },
  empty: { alignItems: 'center', paddingVertical: 24 },
  emptyText: { marginTop: 16, fontSize: 16, color: colors.empty },
})
