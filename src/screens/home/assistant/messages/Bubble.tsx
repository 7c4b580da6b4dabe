import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQIndicator } from '@/components/KQIndicator'
import { useRootSelector } from '@/core/store/hooks'
import { colors } from '@/res'
import { assitants } from '../assitants'

/** A message of the advisor's. */
export function UserBubble({ text }: { text: string }) {
  return (
    <View style={styles.bubble}>
      <Text style={styles.text}>{text}</Text>
    </View>
  )
}

type LoadingContainerProps = { time: number; history?: boolean; children: ReactNode }

/** A question with a spinner beside it until the answer has come. */
export function LoadingContainer({ time, history, children }: LoadingContainerProps) {
  const isLoading = useRootSelector((state) => state.assistantCounterparts[time]?.stateful === 'loading')
  return (
    <View style={styles.question}>
      {isLoading && !history && <KQIndicator color={assitants.activityIndicatorColor} style={styles.spinner} />}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-end',
    maxWidth: assitants.bgWidth,
    marginRight: assitants.h,
    paddingHorizontal: assitants.h2,
    paddingVertical: 11,
    borderRadius: assitants.bgRadius,
    backgroundColor: colors.primary,
  },
  text: { fontSize: 16, lineHeight: 24, color: colors.white },
  question: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' },
  spinner: { marginRight: 5 },
})
