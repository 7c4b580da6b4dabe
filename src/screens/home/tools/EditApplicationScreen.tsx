import { Fragment, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestPrivateWhiteListTestStatus } from '@/core/requests/whiteList'
import { useLoad } from '@/core/useLoad'
import { useSend } from '@/core/useSend'
import { hapticNotificationWarning } from '@/platform/haptics'
import { nativeToast } from '@/platform/host'
import { useVisit } from '@/platform/useVisit'
import { colors } from '@/res'
import { ApplicationPanel } from './ApplicationPanel'
import { dispatchToolEntryPress } from './dispatchToolEntryPress'
import { EDIT_APPLICATION, type EditApplicationParams } from './editApplicationRoute'
import { HomeApplicationPanel } from './HomeApplicationPanel'
import { TOOL_ENTRYS_NUM } from './toolEntries'
import { toolCategories } from './toolRules'
import { useHomeTools } from './useHomeTools'

/** Lists all tools that the advisor may use, and edits which of them stand on the home tab. */
function EditApplicationScreen({ navigation, route }: ScreenProps<EditApplicationParams>) {
  const visit = useVisit()
  const { data } = useLoad(requestPrivateWhiteListTestStatus, '', { keepsLast: true, visit })
  const testStatus = data ?? route.params.testStatus
  const { toolCodes, save: saveTools, sjkbType, rights } = useHomeTools()
  const [isEditing, setIsEditing] = useState(false)
  /** The tools as arranged here, null if nothing was changed. "取消" leaves them on the screen, unsaved. */
  const [arranged, setCodes] = useState<string[] | null>(null)
  const codes = arranged ?? toolCodes
  const dialog = useRef<DialogModalHandle>(null)

  const add = (code: string) => {
    if (codes.length >= TOOL_ENTRYS_NUM) return refuse(`首页最多添加 ${TOOL_ENTRYS_NUM} 个应用`)
    setCodes([...codes, code])
  }
  const send = useSend(codes)
  const save = () => {
    if (codes.length < TOOL_ENTRYS_NUM) return refuse(`首页最少添加 ${TOOL_ENTRYS_NUM} 个应用`)
    const saveAndTell = async () => {
      const reply = await saveTools(codes)
      nativeToast(reply?.message || '保存成功')
    }
    send('保存中..', saveAndTell, () => {
      setIsEditing(false)
      setCodes(null)
    })
  }
  const open = (code: string) => {
    dispatchToolEntryPress(navigation, {
      code,
      dialogModalRef: dialog,
      isFromApplication: true,
      privateWhitelistTestStatus: testStatus,
      sjkbType,
    })
  }

  const titleBar = isEditing
    ? {
        ...leftText,
        onBackPress: () => setIsEditing(false),
        actions: [{ customElement: <SaveButton isReady={codes.length >= TOOL_ENTRYS_NUM} />, onPress: save }],
      }
    : { actions: [{ longText: '编辑', textSize: 14, textColor: colors.primary, onPress: () => setIsEditing(true) }] }
  const homePanel = (
    <>
      <HomeApplicationPanel
        codes={codes}
        isEditing={isEditing}
        onDataChange={setCodes}
        onRemovePress={(code) => setCodes(codes.filter((each) => each !== code))}
        onToolEntryPress={open}
      />
      <Divider size="middle" />
    </>
  )
  return (
    <Scaffold titleBar={{ title: '全部应用', ...titleBar }} modals={<DialogModal ref={dialog} />}>
      {isEditing && homePanel}
      <ScrollView contentContainerStyle={styles.content}>
        {!isEditing && homePanel}
        {toolCategories(rights).map(({ category, codes: categoryCodes }, index) => (
          <Fragment key={category}>
            {index > 0 && <Divider size="middle" />}
            <ApplicationPanel
              category={category}
              categoryCodes={categoryCodes}
              codes={codes}
              testStatus={testStatus}
              isEditing={isEditing}
              onAddPress={add}
              onButtonPress={open}
            />
          </Fragment>
        ))}
      </ScrollView>
    </Scaffold>
  )
}

const leftText = { backIcon: null, backText: '取消', backTextColor: colors.primary, backTextSize: 14 }

function SaveButton({ isReady }: { isReady: boolean }) {
  return (
    <View style={[styles.save, isReady && styles.readySave]}>
      <Text style={styles.saveText}>完成</Text>
    </View>
  )
}

function refuse(sentence: string) {
  hapticNotificationWarning()
  nativeToast(sentence)
}

const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  save: {
    width: 46,
    height: 24,
    marginRight: 24,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 2,
    backgroundColor: '#E5E5E5',
  },
  readySave: { backgroundColor: colors.primary },
  saveText: { fontSize: 14, color: colors.white },
})

export const STACK_CONFIG = { name: EDIT_APPLICATION, component: EditApplicationScreen }
