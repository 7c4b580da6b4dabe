import RenderHtml, { type MixedStyleDeclaration } from '@native-html/render'
import { useRootSelector } from '@/core/store/hooks'
import { colors, dimensions, fontWeights } from '@/res'
import { fontFamily } from '@/res/fontFamily'

type HtmlTextProps = { html: string; width: number }

/**
 * Rich text from the servers as views of the app's own: it scrolls, and is captured in pictures, with what stands around
 * it.
 */
export function HtmlText({ html, width }: HtmlTextProps) {
  const baseUrl = useRootSelector((state) => state.domains.ovlDomain)
  return (
    <RenderHtml
      source={{ html, baseUrl }}
      contentWidth={width}
      baseStyle={base}
      tagsStyles={tags}
      systemFonts={fonts}
      defaultTextProps={sameSize}
      enableExperimentalMarginCollapsing
    />
  )
}

// As all letters of the app: larger ones would burst the pictures that are saved of them.
const sameSize = { allowFontScaling: false }
const fonts = fontFamily ? [fontFamily] : undefined
const base: MixedStyleDeclaration = { fontFamily, fontSize: 15, lineHeight: 25, color: colors.content }
const heading: MixedStyleDeclaration = { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title }
const tags: Record<string, MixedStyleDeclaration> = {
  ...{ h1: heading, h2: heading, h3: heading, h4: heading },
  strong: { color: colors.title },
  a: { color: colors.primary, textDecorationColor: colors.primary },
  td: { padding: 6, borderWidth: dimensions.hair, borderColor: colors.line },
}
