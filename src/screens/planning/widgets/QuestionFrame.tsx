/*
 * Wraps a questionnaire in a Scaffold with a gradient behind it, passing title, back handler and
 * modals through.
 */
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Scaffold } from '@/components/Scaffold'
import { colors } from '@/res'

type QuestionFrameProps = { title: string; onBackPress?: () => void; modals?: ReactNode; children: ReactNode }

/** The screen of a questionnaire about a family. */
export const QuestionFrame = ({ title, onBackPress, modals, children }: QuestionFrameProps) => (
  <Scaffold
    titleBar={{ title, style: styles.clear, onBackPress }}
    safeAreaStyle={styles.clear}
    grounds={<LinearGradient colors={GROUND} locations={GROUND_ENDS} style={StyleSheet.absoluteFill} />}
    modals={modals}
  >
    {children}
  </Scaffold>
)

/**
 * The second colour is the usual page background and is reached at half the height, so the lower
 * half is plain.
 */
const GROUND = ['#D9E8FB', colors.background] as const
const GROUND_ENDS = [0, 0.5] as const

/**
 * Title bar and safe area must be transparent, or they would cover the gradient.
 */
const styles = StyleSheet.create({ clear: { backgroundColor: colors.transparent } })
