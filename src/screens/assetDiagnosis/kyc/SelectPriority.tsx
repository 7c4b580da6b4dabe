import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { SortableGrid } from '@/components/SortableGrid'
import { requestKYCSettingDetail } from '@/core/requests/kyc'
import type { PlanPriority } from '@/core/store/slices/kycAnswers'
import { setPlanPrioritiesById } from '@/core/store/slices/planPriorities'
import { useLoad } from '@/core/useLoad'
import { colors, dimensions } from '@/res'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { useIsEditable } from './Answers'
import type { KycPageProps } from './kycPages'
import { NextButton } from './NextButton'
import { useAnswers } from './useAnswers'

/** The family's plans in order of importance, the last question of the order. */
export function SelectPrioprity({ orderId, canSubmit, onNextStepPress }: KycPageProps) {
  const { answers: rows = [], change, save } = useAnswers('planPriorities', orderId, setPlanPrioritiesById)
  const isEditable = useIsEditable()
  const [isDragging, setIsDragging] = useState(false)
  // The page before may have added targets, so the list is always loaded anew.
  const { type, load } = useLoad(async () => {
    const { priority = [] } = await requestKYCSettingDetail({ orderId, step: '9' })
    change(() => priority)
  })

  const onSendOrder = () =>
    save({
      toStep: (now = []) => ({ step: '9', orderId, priority: JSON.stringify(sentPriorities(now)) }),
      savedIn: (reply) => reply.priority,
      next: onNextStepPress,
    })
  return (
    <StatefulContainer type={type} onErrorPress={load}>
      <QuestionPage title="请选择计划优先级" scrollEnabled={!isDragging}>
        {/* A dragged row is larger than the card. */}
        <KQCard style={[styles.card, isDragging && styles.open]}>
          <SortableGrid
            items={rows}
            keyOf={({ id, priorityType, relationId }) => `${id} ${priorityType} ${relationId}`}
            layout={LAYOUT}
            isSortable={isEditable}
            onDragStart={() => setIsDragging(true)}
            onDragEnd={() => setIsDragging(false)}
            onSort={(sorted) => change(() => sorted)}
            renderItem={(row) => <PriorityRow row={row} hasHandle={isEditable} />}
          />
        </KQCard>
        <NextButton text={canSubmit ? '提交订单' : '返回'} onSkip={onNextStepPress} onSave={onSendOrder} />
      </QuestionPage>
    </StatefulContainer>
  )
}

const sentPriorities = (rows: PlanPriority[]) =>
  rows.map(({ id, priorityType, priorityName, relationId }, index) => ({
    id: id ?? '',
    priority: String(index + 1),
    priorityType,
    priorityName,
    relationId,
  }))

const PriorityRow = ({ row, hasHandle }: { row: PlanPriority; hasHandle: boolean }) => (
  <View style={styles.row}>
    <Text numberOfLines={1} style={styles.name}>
      {row.priorityName}
    </Text>
    {hasHandle && (
      <View style={styles.handle}>
        <View style={styles.line} />
        <View style={styles.line} />
        <View style={styles.line} />
      </View>
    )}
  </View>
)

const LAYOUT = { columns: 1, width: dimensions.cw, height: 52, gap: 1 }

const styles = StyleSheet.create({
  card: { overflow: 'hidden', backgroundColor: colors.line },
  open: { overflow: 'visible' },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  name: { flexShrink: 1, fontSize: 16, color: colors.title },
  handle: { gap: 3, marginLeft: 16 },
  line: { width: 20, height: 1, backgroundColor: colors.subtitle },
})
