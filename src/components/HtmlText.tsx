import RenderHtml, { type MixedStyleDeclaration } from '@native-html/render'
import { useRootSelector } from '@/core/store/hooks'
import { colors, dimensions, fontWeights } from '@/res'
import { fontFamily } from '@/res/fontFamily'

type HtmlTextProps = { html: string; width: number }

/**
 * Draws rich text from the servers with the app's own views, so that it scrolls with the page and appears in saved
 * pictures.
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

// Larger letters would not fit into saved pictures, so the system's text size is ignored as in the whole app.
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
