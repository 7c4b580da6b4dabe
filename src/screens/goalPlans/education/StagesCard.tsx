import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Cell } from '@/components/Cell'
import { PopoTip, type PopoTipHandle } from '@/components/dialogs/PopoTip'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { EduStageItem } from '@/core/requests/educationPlans'
import { inputFilter } from '@/platform/formatters'
import { colors, fontWeights, images } from '@/res'
import {
  AddEduStageDialogModal,
  type AddEduStageDialogModalHandle,
} from '@/screens/planning/widgets/AddEduStageDialogModal'
import { InputCell } from '@/screens/planning/widgets/InputCell'
import { VQButton } from '@/screens/planning/widgets/VQButton'
import { FieldCard } from '../inputs/FieldCard'
import { EDU_TIP, EduType, getEduType } from './educationCodes'
import { leaveOutStage, type StagePlan, saveStage, shownStages, typeAmount } from './educationStages'

type StagesCardProps = {
  plan: StagePlan
  onTypePress: (type: EduType) => void
  onChange: (plan: StagePlan) => void
  /** Called when something is chosen or a field is left, so that the cost can be worked out anew. */
  onSettled: () => void
}

/** The stages of a child's education, with what each costs a year. */
export function StagesCard({ plan, onTypePress, onChange, onSettled }: StagesCardProps) {
  const tip = useRef<PopoTipHandle>(null)
  const title = useRef<Text>(null)
  const dialog = useRef<AddEduStageDialogModalHandle>(null)
  const open = (stage: EduStageItem, deletable: boolean) =>
    dialog.current?.show({ stage, locationList: stage.otherChildrenEdu, deletable })
  const settle = (next: StagePlan) => {
    onChange(next)
    onSettled()
  }
  const shown = shownStages(plan.stages)
  const leftOut = plan.stages.find(({ isShow }) => !isShow)
  return (
    <>
      <FieldCard style={styles.card}>
        <View style={styles.head}>
          <KQTouchableOpacity
            accessibilityLabel="教育阶段说明"
            style={styles.titleRow}
            hitSlop={TIP_AREA}
            onPress={() => tip.current?.show({ text: EDU_TIP, width: 300, height: 130, refBase: title })}
          >
            <Text ref={title} style={styles.title}>
              教育阶段
            </Text>
            <Image source={images.icVqInfo} style={styles.info} />
          </KQTouchableOpacity>
          <View style={styles.types}>
            {Object.values(EduType).map((type) => (
              <VQButton
                key={type}
                type="white"
                text={getEduType(type)}
                wait={300}
                style={[styles.type, type === plan.eduType && styles.chosenType]}
                textStyle={[styles.typeText, type === plan.eduType && styles.chosenTypeText]}
                onPress={() => onTypePress(type)}
              />
            ))}
          </View>
        </View>
        {shown.flatMap((stage, index) => [
          <Cell
            key={stage.inEduLevelType}
            showArrow
            title={stage.inEduLevelName}
            titleTextStyle={styles.level}
            valueText={stage.inEduLocationName}
            onPress={() => open(stage, shown.length > 1 && index === shown.length - 1)}
          />,
          <InputCell
            key={`${stage.inEduLevelType}cost`}
            title="预估费用"
            label={`${stage.inEduLevelName}预估费用`}
            unit="元/年"
            maxLength={7}
            value={stage.preAmount}
            onChangeText={(text) => onChange(typeAmount(plan, stage.inEduLevelType, inputFilter(text)))}
            // The field may be left before the plan has its last digit.
            onCommit={(text) =>
              settle({ ...typeAmount(plan, stage.inEduLevelType, inputFilter(text)), eduType: EduType.Custom })
            }
          />,
        ])}
        {leftOut && (
          <KQTouchableOpacity activeOpacity={0.6} style={styles.add} onPress={() => open(leftOut, false)}>
            <Text style={styles.addText}>添加教育阶段</Text>
          </KQTouchableOpacity>
        )}
      </FieldCard>
      <PopoTip ref={tip} />
      <AddEduStageDialogModal
        ref={dialog}
        onSavePress={(option) => settle(saveStage(plan, option))}
        onDeletePress={(stage) => settle(leaveOutStage(plan, stage.inEduLevelType))}
      />
    </>
  )
}

const TIP_AREA = { top: 10, bottom: 10, right: 30 }
const BLUE = '#5882D7'

const styles = StyleSheet.create({
  card: { marginTop: 16 },
  head: { paddingVertical: 16 },
  titleRow: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', marginLeft: 12 },
  title: { fontSize: 18, fontWeight: fontWeights.Semibold, color: colors.title },
  info: { width: 16, height: 16, marginLeft: 6 },
  types: { flexDirection: 'row', gap: 10, marginTop: 16, marginHorizontal: 12 },
  type: { flex: 1, height: 32, marginHorizontal: 0, borderWidth: 1, borderColor: BLUE },
  chosenType: { backgroundColor: BLUE },
  typeText: { fontSize: 14, color: BLUE },
  chosenTypeText: { color: colors.white },
  level: { fontWeight: fontWeights.Semibold },
  add: { height: 56, justifyContent: 'center', alignItems: 'center' },
  addText: { fontSize: 16, color: colors.primary },
})
