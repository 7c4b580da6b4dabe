import type { FlashListRef } from '@shopify/flash-list'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { SectionedFlashList } from '@/components/lists/SectionedFlashList'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { SearchBar } from '@/components/SearchBar'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { type GroupMember, requestGroupMembers } from '@/core/requests/groups'
import { useLoad } from '@/core/useLoad'
import { colors, fontWeights, images, stylez } from '@/res'
import { type AddMembersParams, CUSTOMER_ADD_MEMBERS } from './addMembersRoute'
import { DoneBar } from './DoneBar'
import { LetterIndex } from './LetterIndex'
import { byPinyin, headerIndex, type MemberSection, memberSections } from './memberSections'

/** Picks friends for a group. */
function AddMembersScreen({ navigation, route }: ScreenProps<AddMembersParams>) {
  const { id, existMembers, callBack } = route.params
  const { type, data, load } = useLoad(async () => byPinyin(await requestGroupMembers(id, '2')))
  const [keyword, setKeyword] = useState('')
  const [letter, setLetter] = useState('')
  const [picked, setPicked] = useState<GroupMember[]>([])
  const list = useRef<FlashListRef<unknown>>(null)
  const sections = memberSections(data ?? [], { existMembers, keyword: keyword.trim() })

  const toggle = (member: GroupMember) => {
    const others = picked.filter(({ userId }) => userId !== member.userId)
    setPicked(others.length < picked.length ? others : [...picked, member])
  }
  const search = (text: string) => {
    setKeyword(text)
    list.current?.scrollToOffset({ offset: 0, animated: false })
  }
  const jumpTo = (next: string) => {
    const index = headerIndex(sections, next)
    if (index < 0) return
    setLetter(next)
    void list.current?.scrollToIndex({ index, animated: true })
  }
  const finish = () => {
    callBack?.(picked)
    closeScreen(navigation)
  }
  return (
    <Scaffold titleBar={{ title: '添加成员', backIcon: images.icClose, bottomLine: true }}>
      <SearchBar autoFocus={false} placeholder="搜索好友姓名" value={keyword} onChangeText={search} />
      <View style={stylez.flex1}>
        <StatefulContainer type={type} onErrorPress={load}>
          <SectionedFlashList<GroupMember, MemberSection>
            ref={list}
            sections={sections}
            extraData={picked}
            keyExtractor={({ userId }) => userId}
            keyboardShouldPersistTaps="handled"
            // Search results are shown from the top.
            maintainVisibleContentPosition={{ disabled: true }}
            ItemSeparatorComponent={Separator}
            renderSectionHeader={({ section }) => <Text style={styles.header}>{section.title}</Text>}
            renderItem={({ item }) => {
              const isPicked = picked.some(({ userId }) => userId === item.userId)
              return (
                <KQTouchableOpacity
                  wait={0}
                  role="checkbox"
                  aria-checked={isPicked}
                  style={styles.row}
                  onPress={() => toggle(item)}
                >
                  <Image
                    source={isPicked ? images.icIconCustomerCheck : images.icCustomerUncheck}
                    style={styles.icon}
                  />
                  <Text numberOfLines={1} style={styles.name}>
                    {item.userName}
                  </Text>
                </KQTouchableOpacity>
              )
            }}
          />
        </StatefulContainer>
      </View>
      {type === 'content' && <LetterIndex letter={letter} onLetter={jumpTo} />}
      <DoneBar text={`已选${picked.length}人`} onDone={finish} />
    </Scaffold>
  )
}

const Separator = () => <Divider wingLeft={16} />

const styles = StyleSheet.create({
  header: {
    height: 32,
    paddingHorizontal: 16,
    lineHeight: 32,
    fontSize: 13,
    fontWeight: fontWeights.Semibold,
    color: colors.content,
    backgroundColor: colors.background,
  },
  row: { flexDirection: 'row', alignItems: 'center', height: 49, paddingLeft: 16, paddingRight: 44 },
  icon: { width: 20, height: 20 },
  name: { flex: 1, marginLeft: 12, fontSize: 16, color: colors.title },
})

export const STACK_CONFIG = { name: CUSTOMER_ADD_MEMBERS, component: AddMembersScreen }
