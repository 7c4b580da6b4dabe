import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Scaffold } from '@/components/Scaffold'
import { colors } from '@/res'

type KycFrameProps = { title: string; onBackPress?: () => void; children: ReactNode }

export const KycFrame = ({ title, onBackPress, children }: KycFrameProps) => (
  <Scaffold
    titleBar={{ title, style: styles.clear, onBackPress }}
    safeAreaStyle={styles.clear}
    grounds={<LinearGradient colors={['#D9E8FB', colors.background]} locations={[0, 0.5]} style={styles.ground} />}
  >
    {children}
  </Scaffold>
)

const styles = StyleSheet.create({
  clear: { backgroundColor: colors.transparent },
  ground: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
})
