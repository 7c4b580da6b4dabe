import { type Ref, type RefObject, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Cell } from '@/components/Cell'
import type { PopoTipHandle } from '@/components/dialogs/PopoTip'
import { KQCard } from '@/components/KQCard'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { EduStageItem, EduStageOption } from '@/core/requests/educationPlans'
import type { EducationStageEntry, MemberEducation } from '@/core/store/slices/kycAnswers'
import { formatLargeAmountInput, formatRequestInputValue } from '@/platform/formatters'
import { colors } from '@/res'
import { EDU_TIP } from '@/screens/goalPlans/education/educationCodes'
import {
  AddEduStageDialogModal,
  type AddEduStageDialogModalHandle,
} from '@/screens/planning/widgets/AddEduStageDialogModal'
import { rowStyle } from '@/screens/planning/widgets/rowStyle'
import { TipTitle } from '@/screens/planning/widgets/TipTitle'
import { Answers, useIsEditable } from './Answers'
import { nextStage, schoolsFor, toOption, toStage, withoutStage, withStage } from './education'
import { FieldCell } from './FieldCell'

type StagesChange = (update: (now: EducationStageEntry[]) => EducationStageEntry[]) => void
type EducationStageViewProps = {
  memberEducation: MemberEducation | undefined
  multiEduList: EduStageItem[]
  popup: RefObject<PopoTipHandle | null>
  onEducationStageChange: StagesChange
}

/** The stages of a child's education with their yearly costs. */
export function EducationStageView({
  memberEducation,
  multiEduList,
  popup,
  onEducationStageChange,
}: EducationStageViewProps) {
  const stages = memberEducation?.educationStage ?? []
  const dialog = useRef<AddEduStageDialogModalHandle>(null)
  const isEditable = useIsEditable()
  const next = isEditable && nextStage(stages, multiEduList)
  const open = (stage: EduStageOption, deletable = false) =>
    dialog.current?.show({ stage, locationList: schoolsFor(stage, multiEduList), deletable })
  const edit = (level: string, part: Partial<EducationStageEntry>) =>
    onEducationStageChange((now) => now.map((each) => (each.eduLevelType === level ? { ...each, ...part } : each)))
  return (
    <KQCard style={styles.card}>
      <TipTitle text="教育阶段" tip={TIP} popup={popup} />
      <Answers>
        {stages.map((stage, index) => (
          <View key={stage.eduLevelType} style={index > 0 && styles.stage}>
            <StageItem
              stage={stage}
              onStageItemPress={() => open(toOption(stage), index > 0 && index === stages.length - 1)}
              onEducationStageChange={(part) => edit(stage.eduLevelType, part)}
            />
          </View>
        ))}
        {next && (
          <KQTouchableOpacity activeOpacity={0.6} style={[styles.stage, styles.add]} onPress={() => open(next)}>
            <Text style={styles.addText}>添加教育阶段</Text>
          </KQTouchableOpacity>
        )}
      </Answers>
      <AddEduStageDialog ref={dialog} onEducationStageChange={onEducationStageChange} />
    </KQCard>
  )
}

type StageItemProps = {
  stage: EducationStageEntry
  onStageItemPress: () => void
  onEducationStageChange: (part: Partial<EducationStageEntry>) => void
}

function StageItem({ stage, onStageItemPress, onEducationStageChange }: StageItemProps) {
  const { eduLevelName, eduLocationName, forecastAmount } = stage
  return (
    <>
      <Cell title={eduLevelName} valueText={eduLocationName} showArrow={useIsEditable()} onPress={onStageItemPress} />
      <FieldCell
        style={rowStyle}
        title="预估费用"
        label={`${eduLevelName}预估费用`}
        maxLength={7}
        value={formatRequestInputValue(forecastAmount)}
        unit="元/年"
        onChangeText={(text) => onEducationStageChange({ forecastAmount: formatLargeAmountInput({ value: text }) })}
      />
    </>
  )
}

type AddEduStageDialogProps = { ref: Ref<AddEduStageDialogModalHandle>; onEducationStageChange: StagesChange }

const AddEduStageDialog = ({ ref, onEducationStageChange }: AddEduStageDialogProps) => (
  <AddEduStageDialogModal
    ref={ref}
    onSavePress={(option) => onEducationStageChange((now) => withStage(now, toStage(option)))}
    onDeletePress={({ inEduLevelType }) => onEducationStageChange((now) => withoutStage(now, inEduLevelType))}
  />
)

const TIP = { text: EDU_TIP, width: 300, height: 130 }

const styles = StyleSheet.create({
  card: { marginTop: 12 },
  stage: { borderTopWidth: 5, borderTopColor: colors.background },
  add: { height: 57, justifyContent: 'center', alignItems: 'center' },
  addText: { fontSize: 16, color: colors.primaryBlue },
})
