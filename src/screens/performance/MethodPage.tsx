/*
 * Lays out titled paragraphs in a scrolling page under a title bar. The sections keep the order of
 * the array, and the children follow after the last of them.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Text } from '@/components/basics'
import { Scaffold } from '@/components/Scaffold'
import { colors, fontWeights } from '@/res'

/**
 * Each title is also the React key of its section, so titles must differ within a page.
 */
type MethodPageProps = { sections: { title: string; text: string }[]; children?: ReactNode }

/** A page that explains the rules of an assessment. */
export function MethodPage({ sections, children }: MethodPageProps) {
  // The inset is added to a fixed 50 to keep the last lines clear of the bottom edge: an inset of
  // 34 gives 84.
  const { bottom } = useSafeAreaInsets()
  return (
    <Scaffold
      useScrollViewAsBody
      titleBar={{ title: '考核办法', bottomLine: true }}
      scrollView={{ contentContainerStyle: [styles.page, { paddingBottom: 50 + bottom }] }}
    >
      {sections.map(({ title, text }) => (
        <View key={title} style={styles.section}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
      {children}
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  page: { padding: 20 },
  section: { marginBottom: 30 },
  title: { marginBottom: 10, fontSize: 16, fontWeight: fontWeights.Bold, color: colors.title },
  text: { fontSize: 14, lineHeight: 24, color: '#808080' },
})
