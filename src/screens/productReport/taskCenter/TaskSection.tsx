/*
 * Draws the task center's three lists, all through one Section that varies by title and by
 * buttonOf. Where buttonOf is given, a row shows its progress and a claim button made from the
 * task's rules; without it the row shows a start date. The rules come from taskRules, so this code
 * only turns their text, look and canClaim into views. A press is passed up to the caller, without
 * saying which task it was for.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { TaskCenterTask } from '@/core/requests/taskCenter'
import { conversionUnit } from '@/platform/formatters'
import { colors, dimensions, fontWeights, images } from '@/res'
import { withWan } from '../reportTexts'
import { expiredTaskButton, isBlocked, runningTaskButton } from './taskRules'

type SectionProps = { tasks: TaskCenterTask[]; onClaimPress: () => void }

/**
 * Running tasks get their button from the claim flag, unlike the expired ones below.
 */
export const ProgressView = ({ tasks, onClaimPress }: SectionProps) => (
  <Section title="进行中任务" tasks={tasks} buttonOf={runningTaskButton} onClaimPress={onClaimPress} />
)

/** Ended tasks whose points haven't been claimed yet. */
export const ExpireView = ({ tasks, onClaimPress }: SectionProps) => (
  <Section title="过期任务" tasks={tasks} buttonOf={expiredTaskButton} onClaimPress={onClaimPress} />
)

/** Tasks that haven't begun yet. */
export const EffectView = ({ tasks }: Pick<SectionProps, 'tasks'>) => <Section title="待生效任务" tasks={tasks} />

/**
 * Both button functions return the same shape, so either can be passed as buttonOf.
 */
type Button = ReturnType<typeof runningTaskButton>
type Props = {
  title: string
  tasks: TaskCenterTask[]
  /** Missing if nothing can be claimed yet. */
  buttonOf?: (task: TaskCenterTask) => Button
  /**
   * Has an effect only together with buttonOf, as no button is drawn without it.
   */
  onClaimPress?: () => void
}

function Section({ title, tasks, buttonOf, onClaimPress }: Props) {
  // A line goes above each row except the first, so three tasks get two lines. The notice for a
  // blocked task needs buttonOf too, so tasks that haven't begun don't show it.
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.heading}>
        {title}
      </Text>
      {tasks.map((task, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={styles.line} />}
          <View style={styles.row}>
            <View style={styles.texts}>
              <Text style={styles.name}>{task.taskName || '--'}</Text>
              <Text style={styles.due}>{buttonOf ? progress(task) : `${task.startTime || '--'}生效`}</Text>
              <View style={styles.points}>
                <Image source={images.icProductRexstarMin} style={styles.star} />
                <Text style={styles.bounty}>{`+${task.bounty ?? '--'}积分`}</Text>
              </View>
              {buttonOf && isBlocked(task) && <Text style={styles.blocked}>该任务积分暂无分领取，请联系投顾</Text>}
            </View>
            {buttonOf && <ClaimButton {...buttonOf(task)} onPress={onClaimPress} />}
          </View>
        </Fragment>
      ))}
    </View>
  )
}

/**
 * A missing end date becomes "--", while a missing progress or target reads as 0 instead of
 * dashes.
 */
const progress = ({ endTime, fhuoAmoutZb, target }: TaskCenterTask) =>
  `${endTime || '--'}到期，已完成${amount(fhuoAmoutZb)}/${amount(target)}`
/** An amount that isn't set counts as 0. */
const amount = (yuan: number | null) => withWan(conversionUnit(yuan ?? 0))

/**
 * The label is built once and put either on a gradient or on a flat ground; only the grey look
 * fills that ground. canClaim alone decides whether a press counts, so look has no say in it.
 */
function ClaimButton({ text, look, canClaim, onPress }: Button & { onPress?: () => void }) {
  const label = <Text style={[styles.buttonText, textStyles[look]]}>{text}</Text>
  return (
    <KQTouchableOpacity disabled={!canClaim} hitSlop={dimensions.hitSlop} onPress={onPress}>
      {look === 'festive' ? (
        <LinearGradient colors={FESTIVE} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.button}>
          {label}
        </LinearGradient>
      ) : (
        <View style={[styles.button, look === 'grey' && styles.greyButton]}>{label}</View>
      )}
    </KQTouchableOpacity>
  )
}

/** The colours of buttons that claim points. */
export const FESTIVE = ['#F9B000', '#FF692D'] as const
const POINTS = '#FC5139'

/**
 * Keyed by look: a new look in the rules needs an entry here.
 */
const textStyles = StyleSheet.create({
  plain: { color: colors.subtitle },
  grey: { color: colors.content, fontWeight: fontWeights.Medium },
  festive: { color: colors.white, fontWeight: fontWeights.Medium },
})

const styles = StyleSheet.create({
  section: { paddingLeft: 16, paddingTop: 20, paddingBottom: 8 },
  heading: { fontSize: 17, lineHeight: 24, fontWeight: fontWeights.Semibold, color: colors.title },
  line: { borderTopWidth: dimensions.hair, borderTopColor: colors.line },
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingVertical: 16, paddingRight: 16 },
  texts: { flex: 1, marginRight: 12 },
  name: { fontSize: 16, lineHeight: 22, color: colors.title },
  due: { marginTop: 4, fontSize: 13, lineHeight: 18, fontVariant: ['tabular-nums'], color: colors.contentLight },
  points: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  star: { width: 16, height: 16, marginRight: 4 },
  bounty: { fontSize: 13, lineHeight: 18, color: POINTS },
  blocked: { marginTop: 4, fontSize: 13, lineHeight: 18, color: POINTS },
  button: { width: 64, height: 28, marginTop: 8, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  greyButton: { backgroundColor: '#DFDFE0' },
  buttonText: { fontSize: 13 },
})
