import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { ScrollView } from '@/components/basics'
import { DANGEROUS_AREA_HEIGHT } from '@/res'
import { ArrangeAnimContainer } from './ArrangeAnimContainer'
import { VQRobotBar } from './VQRobotBar'

type QuestionPageProps = { title: string; scrollEnabled?: boolean; children: ReactNode }

/**
 * A page of questions: first the robot with the title, then the parts one after the other. Fields stay above the
 * keyboard.
 */
export function QuestionPage({ title, scrollEnabled, children }: QuestionPageProps) {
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

const styles = StyleSheet.create({ page: { flex: 1 }, column: { paddingBottom: 30 + DANGEROUS_AREA_HEIGHT } })
