/*
 * Lays out a question page as a scrolling column with the robot's title on top and the page's own
 * parts below it.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { ScrollView } from '@/components/basics'
import { ArrangeAnimContainer } from '@/screens/planning/widgets/ArrangeAnimContainer'
import { VQRobotBar } from '@/screens/planning/widgets/VQRobotBar'

type QuestionPageProps = { title: string; scrollEnabled?: boolean; children: ReactNode }

/** The robot says what a page is about, and the rest follows part by part. */
export function QuestionPage({ title, scrollEnabled, children }: QuestionPageProps) {
  // The title and the children share one container, so they are arranged as one sequence. Leaving
  // out scrollEnabled keeps the scroll view's default, which is to scroll.
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      showsVerticalScrollIndicator={false}
      scrollEnabled={scrollEnabled}
      style={styles.page}
    >
      <ArrangeAnimContainer style={styles.column}>
        <VQRobotBar anim title={title} />
        {children}
      </ArrangeAnimContainer>
    </ScrollView>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 }, column: { paddingBottom: 30 } })
