import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { KQButton } from '@/components/KQButton'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { SafeAreaBottom } from '@/components/SafeAreaBottom'
import { Scaffold } from '@/components/Scaffold'
import { act } from '@/core/act'
import { AppEvents, EventBus, useAppEvent } from '@/core/appEvents'
import type { ScreenProps } from '@/core/navigation'
import { requestAddGroup, requestGroupList } from '@/core/requests/groups'
import { useLoad } from '@/core/useLoad'
import { appAtRest } from '@/platform/afterInteractions'
import { useVisit } from '@/platform/useVisit'
import { colors, dimensions, images, stylez } from '@/res'
import { AddGroupDialog } from './AddGroupDialog'
import { CUSTOMER_EDIT_GROUP, type EditGroupParams } from './editGroupRoute'
import { pushToEditGroupMembersScreen } from './editMembersRoute'

/** Lists the advisor's groups, and adds new ones. */
function EditGroupScreen({ navigation, route }: ScreenProps<EditGroupParams | undefined>) {
  const { type, data, load, refresh } = useLoad(requestGroupList, '', { visit: useVisit() })
  useAppEvent(AppEvents.onRefreshGroups, refresh)
  useOnLeave(() => route.params?.callback?.())
  const [isAdding, setIsAdding] = useState(false)

  const groups = data?.group ?? []
  const add = (name: string) => {
    const addGroup = async () => {
      const group = await requestAddGroup(name)
      EventBus.emit(AppEvents.onRefreshGroups)
      await appAtRest()
      return group
    }
    act('正在请求...', name, addGroup, (group) => group && pushToEditGroupMembersScreen(navigation, group))
  }
  return (
    <Scaffold
      titleBar={{ title: '分组编辑', backIcon: images.icClose }}
      style={stylez.bgBackground}
      modals={<AddGroupDialog isShown={isAdding} onClose={() => setIsAdding(false)} onConfirm={add} />}
    >
      <View style={stylez.flex1}>
        <StatefulContainer type={type === 'content' && groups.length === 0 ? 'empty' : type} onErrorPress={load}>
          <ScrollView>
            {groups.map((group) => (
              <KQTouchableOpacity
                key={group.id}
                activeOpacity={0.6}
                style={styles.group}
                onPress={() => pushToEditGroupMembersScreen(navigation, group)}
              >
                <Text numberOfLines={1} style={styles.name}>
                  {group.groupName}
                </Text>
                <Image source={images.icArrowRight} style={styles.arrow} />
              </KQTouchableOpacity>
            ))}
          </ScrollView>
        </StatefulContainer>
      </View>
      <SafeAreaBottom>
        <KQButton gradient text="添加分组" style={styles.add} onPress={() => setIsAdding(true)} />
      </SafeAreaBottom>
    </Scaffold>
  )
}

/** Runs whenever another screen comes to the front or this one closes. */
function useOnLeave(work: () => void) {
  const leave = useEffectEvent(work)
  useFocusEffect(useCallback(() => () => leave(), []))
}

const styles = StyleSheet.create({
  group: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 58,
    paddingHorizontal: 16,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  name: { flex: 1, fontSize: 16, color: colors.title },
  arrow: { width: 16, height: 16, marginLeft: 12, tintColor: colors.subtitle },
  add: { marginVertical: 12, borderRadius: 24 },
})

export const STACK_CONFIG = { name: CUSTOMER_EDIT_GROUP, component: EditGroupScreen }
