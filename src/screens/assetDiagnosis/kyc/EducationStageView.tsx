import { type RefObject, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Cell } from '@/components/Cell'
import { KQCard } from '@/components/KQCard'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { PopoTipHandle } from '@/components/PopoTip'
import type { EduOption, EduStageItem } from '@/core/requests/educationPlans'
import type { EducationStageEntry } from '@/core/store/slices/kycAnswers'
import { formatLargeAmountInput, formatRequestInputValue } from '@/platform/formatters'
import { colors } from '@/res'
import { EDU_TIP } from '@/screens/goalPlans/education/educationCodes'
import { EduStageDialog, type EduStageDialogHandle } from '@/screens/planning/widgets/EduStageDialog'
import { rowStyle } from '@/screens/planning/widgets/rowStyle'
import { TipTitle } from '@/screens/planning/widgets/TipTitle'
import { Answers, useIsEditable } from './Answers'
import { nextStage, schoolsFor, toOption, toStage, withoutStage, withStage } from './education'
import { FieldCell } from './FieldCell'

type EducationStageViewProps = {
  stages: EducationStageEntry[]
  levels: EduStageItem[]
  popup: RefObject<PopoTipHandle | null>
  onEducationStageChange: (update: (now: EducationStageEntry[]) => EducationStageEntry[]) => void
}

/** What a child is to learn, level by level. */
export function EducationStageView({ stages, levels, popup, onEducationStageChange }: EducationStageViewProps) {
  const dialog = useRef<EduStageDialogHandle>(null)
  const isEditable = useIsEditable()
  const next = isEditable && nextStage(stages, levels)
  const open = (stage: EduOption, canDelete = false) =>
    dialog.current?.show({ stage, schools: schoolsFor(stage, levels), canDelete })
  return (
    <KQCard style={styles.card}>
      <TipTitle text="教育阶段" tip={TIP} popup={popup} />
      <Answers>
        {stages.map((stage, index) => (
          <View key={stage.eduLevelType} style={index > 0 && styles.stage}>
            <Cell
              title={stage.eduLevelName}
              valueText={stage.eduLocationName}
              showArrow={isEditable}
              onPress={() => open(toOption(stage), index > 0 && index === stages.length - 1)}
            />
            <FieldCell
              style={rowStyle}
              title="预估费用"
              label={`${stage.eduLevelName}预估费用`}
              maxLength={7}
              value={formatRequestInputValue(stage.forecastAmount)}
              unit="元/年"
              onChangeText={(text) =>
                onEducationStageChange((now) =>
                  now.map((each) =>
                    each.eduLevelType === stage.eduLevelType
                      ? { ...each, forecastAmount: formatLargeAmountInput({ value: text }) }
                      : each,
                  ),
                )
              }
            />
          </View>
        ))}
        {next && (
          <KQTouchableOpacity activeOpacity={0.6} style={[styles.stage, styles.add]} onPress={() => open(next)}>
            <Text style={styles.addText}>添加教育阶段</Text>
          </KQTouchableOpacity>
        )}
      </Answers>
      <EduStageDialog
        ref={dialog}
        onSavePress={(option) => onEducationStageChange((now) => withStage(now, toStage(option)))}
        onDeletePress={({ inEduLevelType }) => onEducationStageChange((now) => withoutStage(now, inEduLevelType))}
      />
    </KQCard>
  )
}

const TIP = { text: EDU_TIP, width: 300, height: 130 }

const styles = StyleSheet.create({
  card: { marginTop: 12 },
  stage: { borderTopWidth: 5, borderTopColor: colors.background },
  add: { height: 57, justifyContent: 'center', alignItems: 'center' },
  addText: { fontSize: 16, color: colors.primaryBlue },
})
