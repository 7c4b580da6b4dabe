import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { Cell } from '@/components/Cell'
import { DialogView } from '@/components/DialogView'
import { Layer } from '@/components/Layer'
import { PickerModal, type PickerModalHandle } from '@/components/PickerModal'
import type { EduOption } from '@/core/requests/educationPlans'
import type { EducationStageEntry } from '@/core/store/slices/kycAnswers'
import { colors, dimensions } from '@/res'
import { rowStyle } from '@/screens/securityPlan/questions/rowStyle'
import { atSchool } from './education'

type Offer = {
  stage: EducationStageEntry
  /** Where the level can be learnt. */
  schools: EduOption[]
  isDeletable: boolean
}
export type EduStageDialogHandle = { show(offer: Offer): void }

type EduStageDialogProps = {
  ref?: Ref<EduStageDialogHandle>
  onSave: (stage: EducationStageEntry) => void
  onDelete: (stage: EducationStageEntry) => void
}

/** At which school a child is to spend a stage of its education. */
export function EduStageDialog({ ref, onSave, onDelete }: EduStageDialogProps) {
  const [isShown, setIsShown] = useState(false)
  const [offer, setOffer] = useState<Offer | null>(null)
  const picker = useRef<PickerModalHandle>(null)
  const dismiss = () => {
    setIsShown(false)
    picker.current?.dismiss()
  }
  useImperativeHandle(ref, () => ({
    show(next) {
      if (isShown) return
      Keyboard.dismiss()
      setOffer(next)
      setIsShown(true)
    },
  }))
  if (!offer) return null

  const { stage, schools, isDeletable } = offer
  const pick = (index: number) => {
    const school = schools[index]
    if (school) setOffer({ ...offer, stage: atSchool(stage, school) })
  }
  return (
    <>
      {/* The wheel has to cover it. */}
      <Layer isShown={isShown} level="sheet" onBackdropPress={dismiss} onBackKey={dismiss}>
        <DialogView
          title="添加教育阶段"
          messageContainerStyle={styles.rows}
          messageElement={
            <View>
              <Cell title="阶段" valueText={stage.eduLevelName} />
              <Cell
                style={rowStyle}
                title="目标学校"
                valueText={stage.eduLocationName}
                showArrow
                onPress={() => picker.current?.show()}
              />
            </View>
          }
          buttons={[
            isDeletable
              ? { text: '删除', textStyle: styles.delete, onPress: () => onDelete(stage) }
              : { text: '取消', textStyle: styles.cancel },
            { text: '保存', textStyle: styles.save, onPress: () => onSave(stage) },
          ]}
          requestModalDismiss={dismiss}
          style={styles.dialog}
        />
      </Layer>
      <PickerModal
        ref={picker}
        pickerConfigs={{
          data: schools.map(({ inEduLocationName }) => inEduLocationName),
          selectedIndex: schools.findIndex(({ inEduLocationType }) => inEduLocationType === stage.eduLocationType),
        }}
        onRightPress={(_text, index) => pick(index)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  dialog: { width: (dimensions.sw * 285) / 375, backgroundColor: colors.white },
  rows: { paddingVertical: 12, paddingHorizontal: 4 },
  delete: { color: colors.warning },
  cancel: { color: colors.content },
  save: { color: colors.primaryBlue },
})
