import { FlashList } from '@shopify/flash-list'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { SimpleInput } from '@/components/SimpleInput'
import { AppEvents, EventBus } from '@/core/appEvents'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import {
  type CustomerGroup,
  GROUP_NAME_LENGTH,
  type GroupMember,
  requestDeleteGroup,
  requestEditGroup,
  requestGroupMembers,
} from '@/core/requests/groups'
import { useLoad } from '@/core/useLoad'
import { useSend } from '@/core/useSend'
import { nativeToast } from '@/platform/host'
import { colors, dimensions, images, stylez } from '@/res'
import { pushToCustomerAddMembersScreen } from './addMembersRoute'
import { DoneBar } from './DoneBar'
import { CUSTOMER_EDIT_MEMBERS } from './editMembersRoute'

/** One group: its name and its members. Nothing is saved before "完成". */
function EditMembersScreen({ navigation, route }: ScreenProps<CustomerGroup>) {
  const { id, groupName } = route.params
  const saved = useLoad(() => requestGroupMembers(id, '1'))
  const [edited, setEdited] = useState<GroupMember[] | null>(null)
  const [name, setName] = useState(groupName)
  const deletion = useRef<DialogModalHandle>(null)
  const members = edited ?? saved.data ?? []
  // A save replaces the whole membership, so nothing may be saved before it is known.
  const isLoaded = saved.type === 'content'

  const userIds = members.map(({ userId }) => userId)
  const addMembers = () =>
    pushToCustomerAddMembersScreen(navigation, {
      id,
      existMembers: userIds,
      callBack: (picked) => setEdited([...members, ...picked]),
    })
  const remove = (userId: string) => setEdited(members.filter((member) => member.userId !== userId))
  const send = useSend({ name, userIds })
  const submit = (change: () => Promise<unknown>) => {
    const changeAndTell = async () => {
      await change()
      EventBus.emit(AppEvents.onRefreshGroups)
    }
    send('正在提交...', changeAndTell, () => closeScreen(navigation))
  }
  const save = () => {
    if (!name) nativeToast('分组名称不能为空')
    else submit(() => requestEditGroup(id, name, userIds))
  }
  const askForDeletion = () =>
    deletion.current?.show({
      dialogView: {
        title: '删除分组',
        message: `删除分组不可恢复，是否确认\n删除分组“${groupName}”?`,
        buttons: [
          { text: '取消', textStyle: styles.cancel },
          { text: '确定', onPress: () => submit(() => requestDeleteGroup(id)) },
        ],
      },
    })

  const header = (
    <>
      <Text style={styles.caption}>分组名称</Text>
      <SimpleInput
        style={styles.nameField}
        value={name}
        onChangeText={setName}
        maxLength={GROUP_NAME_LENGTH}
        placeholder="分组名称"
      />
      <Text style={styles.caption}>{isLoaded ? `分组成员(${members.length})` : '分组成员'}</Text>
      <StatefulContainer type={saved.type} style={styles.face} onErrorPress={saved.load}>
        <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={addMembers}>
          <Image source={images.btnCustomerAdd} style={styles.icon} />
          <Text style={styles.add}>添加成员</Text>
        </KQTouchableOpacity>
      </StatefulContainer>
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
