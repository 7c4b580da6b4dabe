import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { ScrollView } from '@/components/basics'
import { DANGEROUS_AREA_HEIGHT } from '@/res'
import { ArrangeAnimContainer } from '@/screens/planning/widgets/ArrangeAnimContainer'

/** A long page of fields that stay above the keyboard; its parts come in one after the other. */
export function QuestionsPage({ children }: { children: ReactNode }) {
  return (
    <ScrollView automaticallyAdjustKeyboardInsets contentContainerStyle={styles.page}>
      <ArrangeAnimContainer>{children}</ArrangeAnimContainer>
    </ScrollView>
  )
}

const styles = StyleSheet.create({ page: { paddingBottom: DANGEROUS_AREA_HEIGHT } })
