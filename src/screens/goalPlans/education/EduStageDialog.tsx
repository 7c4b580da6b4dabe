import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard, StyleSheet } from 'react-native'
import { Cell } from '@/components/Cell'
import { DialogView } from '@/components/DialogView'
import { Divider } from '@/components/Divider'
import { Layer } from '@/components/Layer'
import { PickerModal, type PickerModalHandle } from '@/components/PickerModal'
import type { EduOption, EduStageItem } from '@/core/requests/educationPlans'
import { colors } from '@/res'

export type EduStageDialogHandle = { show(stage: EduStageItem, options: { canDelete: boolean }): void }

type EduStageDialogProps = {
  ref?: Ref<EduStageDialogHandle>
  onSavePress: (option: EduOption) => void
  onDeletePress: (stage: EduStageItem) => void
}

/** Chooses the school of a stage. */
export function EduStageDialog({ ref, onSavePress, onDeletePress }: EduStageDialogProps) {
  const [isShown, setIsShown] = useState(false)
  const [stage, setStage] = useState<EduStageItem | null>(null)
  const [option, setOption] = useState<EduOption | null>(null)
  const [canDelete, setCanDelete] = useState(false)
  const picker = useRef<PickerModalHandle>(null)

  const dismiss = () => setIsShown(false)
  useImperativeHandle(ref, () => ({
    show(next, options) {
      if (isShown) return
      Keyboard.dismiss()
      const { isShow: _, otherChildrenEdu: __, ...chosen } = next
      setStage(next)
      setOption(chosen)
      setCanDelete(options.canDelete)
      setIsShown(true)
    },
  }))

  const schools = stage?.otherChildrenEdu ?? []
  const choose = () => {
    if (schools.length > 0) picker.current?.show()
  }
  const leave = canDelete
    ? { text: '删除', textStyle: { color: colors.warning }, onPress: () => stage && onDeletePress(stage) }
    : { text: '取消', textStyle: { color: colors.content } }
  return (
    <>
      <Layer isShown={isShown} onBackdropPress={dismiss} onBackKey={dismiss}>
        {option && (
          <DialogView
            title="添加教育阶段"
            titleStyle={styles.title}
            messageContainerStyle={styles.rows}
            messageElement={
              <>
                <Cell title="阶段" valueText={option.inEduLevelName} style={styles.row} onPress={choose} />
                <Divider style={styles.line} />
                <Cell
                  showArrow
                  title="目标学校"
                  valueText={option.inEduLocationName}
                  style={styles.row}
                  onPress={choose}
                />
              </>
            }
            buttons={[leave, { text: '保存', textStyle: styles.save, onPress: () => onSavePress(option) }]}
            requestModalDismiss={dismiss}
          />
        )}
      </Layer>
      <PickerModal
        ref={picker}
        pickerConfigs={{
          data: schools.map(({ inEduLocationName }) => inEduLocationName),
          selectedIndex: schools.findIndex((school) => school.inEduLocationType === option?.inEduLocationType),
        }}
        onRightPress={(_name, index) => setOption(schools[index]!)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  title: { marginTop: 18, marginBottom: 14 },
  rows: { paddingVertical: 0, paddingHorizontal: 0, backgroundColor: colors.white },
  row: { paddingHorizontal: 16 },
  line: { width: '100%', paddingHorizontal: 15 },
  save: { color: '#5882D7' },
})
