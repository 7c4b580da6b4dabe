import { FlashList } from '@shopify/flash-list'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { QueryContainer } from '@/components/lists/QueryContainer'
import { Scaffold } from '@/components/Scaffold'
import { SimpleInput } from '@/components/SimpleInput'
import { act } from '@/core/act'
import { AppEvents, EventBus } from '@/core/appEvents'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import {
  type CustomerGroup,
  GROUP_NAME_LENGTH,
  type GroupMember,
  type GroupRecord,
  requestDeleteGroup,
  useGroup,
} from '@/core/requests/groups'
import { useSend } from '@/core/useSend'
import { nativeToast } from '@/platform/host'
import { colors, dimensions, images, stylez } from '@/res'
import { pushToCustomerAddMembersScreen } from './addMembersRoute'
import { DoneBar } from './DoneBar'
import { CUSTOMER_EDIT_MEMBERS } from './editMembersRoute'

type GroupEdits = { groupName?: string; added: GroupMember[]; removed: string[] }
const noEdits: GroupEdits = { added: [], removed: [] }

function editedGroup(group: GroupRecord, { groupName = group.groupName, added, removed }: GroupEdits): GroupRecord {
  const replaced = new Set([...removed, ...added.map(({ userId }) => userId)])
  return { groupName, members: [...group.members.filter(({ userId }) => !replaced.has(userId)), ...added] }
}

/** One group: its name and its members. Nothing is saved before "完成". */
function EditMembersScreen({ navigation, route }: ScreenProps<CustomerGroup>) {
  const { id } = route.params
  const [group, change] = useGroup(route.params)
  const [edits, setEdits] = useState(noEdits)
  const deletion = useRef<DialogModalHandle>(null)
  const stored = group.data ?? { groupName: route.params.groupName, members: [] }
  const { groupName: name, members } = editedGroup(stored, edits)
  // A save replaces all members, so nothing may be saved before they are loaded.
  const isLoaded = group.data !== undefined

  const addMembers = () =>
    pushToCustomerAddMembersScreen(navigation, {
      id,
      existMembers: members.map(({ userId }) => userId),
      callBack: (picked) => setEdits((now) => ({ ...now, added: [...now.added, ...picked] })),
    })
  const remove = (userId: string) =>
    setEdits(({ added, removed, ...name }) => ({
      ...name,
      added: added.filter((member) => member.userId !== userId),
      removed: [...removed, userId],
    }))
  const close = () => closeScreen(navigation)
  const send = useSend(edits)
  const save = () => {
    if (!name) return nativeToast('分组名称不能为空')
    const saveAndTell = async () => {
      await change((now) => editedGroup(now, edits))
      EventBus.emit(AppEvents.onRefreshGroups)
    }
    send('正在提交...', saveAndTell, close)
  }
  const deleteGroup = async () => {
    await requestDeleteGroup(id)
    EventBus.emit(AppEvents.onRefreshGroups)
  }
  const askForDeletion = () =>
    deletion.current?.show({
      dialogView: {
        title: '删除分组',
        message: `删除分组不可恢复，是否确认\n删除分组“${stored.groupName}”?`,
        buttons: [
          { text: '取消', textStyle: styles.cancel },
          { text: '确定', onPress: () => act('正在提交...', { deletion: id }, deleteGroup, close) },
        ],
      },
    })

  const header = (
    <>
      <Text style={styles.caption}>分组名称</Text>
      <SimpleInput
        style={styles.nameField}
        value={name}
        onChangeText={(groupName) => setEdits((now) => ({ ...now, groupName }))}
        maxLength={GROUP_NAME_LENGTH}
        placeholder="分组名称"
      />
      <Text style={styles.caption}>{isLoaded ? `分组成员(${members.length})` : '分组成员'}</Text>
      <QueryContainer result={group} loadingStyle={styles.face} errorStyle={styles.face}>
        <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={addMembers}>
          <Image source={images.btnCustomerAdd} style={styles.icon} />
          <Text style={styles.add}>添加成员</Text>
        </KQTouchableOpacity>
      </QueryContainer>
    </>
  )
  return (
    <Scaffold
      titleBar={{
        title: '分组编辑',
        backIcon: images.icClose,
        bottomLine: true,
        actions: [{ longText: '删除分组', onPress: askForDeletion }],
      }}
      style={stylez.bgBackground}
      modals={<DialogModal ref={deletion} />}
    >
      <FlashList
        data={members}
        keyExtractor={({ userId }) => userId}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={header}
        renderItem={({ item: { userId, userName } }) => (
          <View style={styles.row}>
            <KQTouchableOpacity
              accessibilityLabel={`移除${userName}`}
              hitSlop={dimensions.hitSlop}
              onPress={() => remove(userId)}
            >
              <Image source={images.btnCustomerDelete} style={styles.icon} />
            </KQTouchableOpacity>
            <Text numberOfLines={1} style={styles.name}>
              {userName}
            </Text>
          </View>
        )}
      />
      <DoneBar disable={!isLoaded} onDone={save} />
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  caption: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8, fontSize: 13, color: colors.contentLight },
  nameField: { height: 52, paddingLeft: 16, backgroundColor: colors.white },
  face: { minHeight: 200, paddingTop: 40, backgroundColor: colors.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    paddingHorizontal: 16,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  icon: { width: 20, height: 20 },
  add: { marginLeft: 12, fontSize: 16, color: colors.primary },
  name: { flex: 1, marginLeft: 12, fontSize: 16, color: colors.title },
  cancel: { color: colors.contentLight },
})

export const STACK_CONFIG = { name: CUSTOMER_EDIT_MEMBERS, component: EditMembersScreen }
