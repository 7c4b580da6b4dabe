import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard, StyleSheet } from 'react-native'
import { Cell } from '@/components/Cell'
import { DialogView } from '@/components/dialogs/DialogView'
import { Layer } from '@/components/Layer'
import { PickerModal, type PickerModalHandle } from '@/components/pickers/PickerModal'
import type { EduStageOption } from '@/core/requests/educationPlans'
import { colors } from '@/res'
import { rowStyle } from './rowStyle'

type Offer = {
  stage: EduStageOption
  /** The schools for this stage. */
  locationList: EduStageOption[]
  deletable: boolean
}
export type AddEduStageDialogModalHandle = { show(offer: Offer): void }

type AddEduStageDialogModalProps = {
  ref?: Ref<AddEduStageDialogModalHandle>
  onSavePress: (stage: EduStageOption) => void
  onDeletePress: (stage: EduStageOption) => void
}

/** Chooses the school for a stage of a child's education. */
export function AddEduStageDialogModal({ ref, onSavePress, onDeletePress }: AddEduStageDialogModalProps) {
  const [isShown, setIsShown] = useState(false)
  const [offer, setOffer] = useState<Offer | null>(null)
  const picker = useRef<PickerModalHandle>(null)
  const dismiss = () => setIsShown(false)
  useImperativeHandle(ref, () => ({
    show(next) {
      if (isShown) return
      Keyboard.dismiss()
      setOffer(next)
      setIsShown(true)
    },
  }))
  if (!offer) return null

  const { stage, locationList, deletable } = offer
  const choose = () => {
    if (locationList.length > 0) picker.current?.show()
  }
  return (
    <>
      <Layer isShown={isShown} onBackdropPress={dismiss}>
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
            deletable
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
          data: locationList.map(({ inEduLocationName }) => inEduLocationName),
          selectedIndex: locationList.findIndex(
            ({ inEduLocationType }) => inEduLocationType === stage.inEduLocationType,
          ),
        }}
        onRightPress={(_name, index) => setOffer({ ...offer, stage: atSchool(stage, locationList[index]!) })}
      />
    </>
  )
}

/** A chosen school brings its own cost and replaces a typed one. */
const atSchool = ({ inEduLevelType, inEduLevelName }: EduStageOption, school: EduStageOption): EduStageOption => ({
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
