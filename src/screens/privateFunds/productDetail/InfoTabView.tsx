/*
 * Puts a fund's main text and its common questions under two tabs, with a thick divider below. The
 * text goes through PrivateHtmlView, while questions and answers are shown as plain text. A long
 * press on an answer copies it to the clipboard and reports the outcome in a toast.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { PrivateCommonProblem } from '@/core/requests/privateProducts'
import { clipboard } from '@/platform/clipboard'
import { nativeToast } from '@/platform/host'
import { colors, dimensions, fontWeights } from '@/res'
import { NoData } from './NoData'
import { PrivateHtmlView } from './PrivateHtmlView'
import type { PrivateProductTheme } from './privateProductRules'
import { TwoTabs } from './TwoTabs'

type InfoTabViewProps = { theme?: PrivateProductTheme; problems: PrivateCommonProblem[] }

/** The introduction of a fund, and common questions. */
export function InfoTabView({ theme, problems }: InfoTabViewProps) {
  // Without a theme the first tab keeps a default title but has no content at all, because `theme
  // &&` yields undefined. A theme whose introduce is empty does reach PrivateHtmlView, which then
  // shows its own placeholder.
  return (
    <>
      <TwoTabs
        titles={[theme?.title ?? '产品介绍', '常见问题']}
        renderTab={(index) =>
          index === 0 ? theme && <PrivateHtmlView html={theme.introduce} /> : <Problems problems={problems} />
        }
      />
      <Divider size="large" />
    </>
  )
}

/**
 * The question's title is the key of its block, so two questions in one list must not share a
 * title.
 */
function Problems({ problems }: { problems: PrivateCommonProblem[] }) {
  if (problems.length === 0) return <NoData />
  return problems.map(({ title, content }) => (
    <View key={title}>
      <View style={styles.question}>
        <Text style={styles.badge}>Q</Text>
        <Text style={styles.title}>{title}</Text>
      </View>
      <KQTouchableOpacity style={styles.answer} onLongPress={() => void copy(content)}>
        <Text style={styles.content}>{content}</Text>
      </KQTouchableOpacity>
      <Divider />
    </View>
  ))
}

/**
 * A failed write ends in the catch and becomes a toast, so the long press handler can drop the
 * promise with `void`.
 */
async function copy(text: string) {
  try {
    await clipboard.write(text)
    nativeToast('复制成功')
  } catch {
    nativeToast('复制失败')
  }
}

/**
 * The side of the square Q badge, and its line height, which centres the letter vertically.
 */
const BADGE = 18

/**
 * The answer starts exactly under the question's title: page margin, plus 18 for the badge, plus
 * the 8 that title has as its left margin. Change that 8 in both places or the two texts no longer
 * line up.
 */
const styles = StyleSheet.create({
  question: { flexDirection: 'row', paddingHorizontal: dimensions.h, paddingTop: 16 },
  badge: {
    width: BADGE,
    height: BADGE,
    marginTop: 2,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: BADGE,
    fontWeight: fontWeights.Semibold,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: colors.primary,
  },
  title: { flex: 1, marginLeft: 8, fontSize: 15, lineHeight: 22, fontWeight: fontWeights.Medium, color: colors.title },
  answer: { marginLeft: dimensions.h + BADGE + 8, marginRight: dimensions.h, paddingTop: 6, paddingBottom: 16 },
  content: { fontSize: 14, lineHeight: 22, textAlign: 'justify', color: colors.contentLight },
})
