/*
 * Shows one education stage in a dialog and lets its school be changed before it is saved or
 * deleted. The parent calls show through the ref with an offer, which is copied into state.
 * Picking a school replaces the stage inside that state, so both buttons hand back the stage as it
 * stands then. Nothing reaches the parent until a button is pressed.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard, StyleSheet } from 'react-native'
import { Cell } from '@/components/Cell'
import { DialogView } from '@/components/DialogView'
import { Layer } from '@/components/Layer'
import { PickerModal, type PickerModalHandle } from '@/components/PickerModal'
import type { EduOption } from '@/core/requests/educationPlans'
import { colors } from '@/res'
import { rowStyle } from './rowStyle'

type Offer = {
  /**
   * The level and the school chosen for it, both in one option; only the school part changes here.
   */
  stage: EduOption
  /** Where the level can be learnt. */
  schools: EduOption[]
  /**
   * Decides the left button: delete when true, otherwise a cancel button that reports nothing to
   * the parent.
   */
  canDelete: boolean
}
export type EduStageDialogHandle = { show(offer: Offer): void }

type EduStageDialogProps = {
  ref?: Ref<EduStageDialogHandle>
  onSavePress: (stage: EduOption) => void
  onDeletePress: (stage: EduOption) => void
}

/** At which school a child is to spend a stage of its education. */
export function EduStageDialog({ ref, onSavePress, onDeletePress }: EduStageDialogProps) {
  const [isShown, setIsShown] = useState(false)
  // Stays set after dismissal, so the content doesn't vanish with isShown. The next show
  // overwrites it, including any school picked but not saved.
  const [offer, setOffer] = useState<Offer | null>(null)
  const picker = useRef<PickerModalHandle>(null)
  const dismiss = () => setIsShown(false)
  // There is no dependency list, so the handle is rebuilt on each render and show reads the
  // current isShown.
  useImperativeHandle(ref, () => ({
    show(next) {
      // A call while the dialog is open is ignored; otherwise it would replace the stage that is
      // being edited.
      if (isShown) return
      Keyboard.dismiss()
      setOffer(next)
      setIsShown(true)
    },
  }))
  // Must stay below the hooks, which have to run in the same order on every render.
  if (!offer) return null

  const { stage, schools, canDelete } = offer
  // Both rows open the same list of schools; the level itself can't be changed. With no schools a
  // tap does nothing, so the picker never opens empty.
  const choose = () => {
    if (schools.length > 0) picker.current?.show()
  }
  return (
    <>
      <Layer isShown={isShown} onBackdropPress={dismiss} onBackKey={dismiss}>
        <DialogView
          title="添加教育阶段"
          titleStyle={styles.title}
          messageContainerStyle={styles.rows}
          messageElement={
            <>
              <Cell style={rowStyle} title="阶段" valueText={stage.inEduLevelName} onPress={choose} />
              <Cell style={rowStyle} title="目标学校" valueText={stage.inEduLocationName} showArrow onPress={choose} />
            </>
          }
          buttons={[
            canDelete
              ? { text: '删除', textStyle: styles.delete, onPress: () => onDeletePress(stage) }
              : { text: '取消', textStyle: styles.cancel },
            { text: '保存', textStyle: styles.save, onPress: () => onSavePress(stage) },
          ]}
          requestModalDismiss={dismiss}
        />
      </Layer>
      <PickerModal
        ref={picker}
        pickerConfigs={{
          data: schools.map(({ inEduLocationName }) => inEduLocationName),
          selectedIndex: schools.findIndex(({ inEduLocationType }) => inEduLocationType === stage.inEduLocationType),
        }}
        onRightPress={(_name, index) => setOffer({ ...offer, stage: atSchool(stage, schools[index]!) })}
      />
    </>
  )
}

/** Another school costs what it costs, whatever has been typed. */
const atSchool = ({ inEduLevelType, inEduLevelName }: EduOption, school: EduOption): EduOption => ({
  ...school,
  inEduLevelType,
  inEduLevelName,
})

const styles = StyleSheet.create({
  title: { marginTop: 18, marginBottom: 14 },
  rows: { paddingVertical: 0, paddingHorizontal: 4, backgroundColor: colors.white },
  delete: { color: colors.warning },
  cancel: { color: colors.content },
  save: { color: '#5882D7' },
})
