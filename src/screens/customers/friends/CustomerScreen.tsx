import { FlashList } from '@shopify/flash-list'
import { useRef } from 'react'
import { InputModal, type InputModalHandle } from '@/components/dialogs/InputModal'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { Scaffold } from '@/components/Scaffold'
import { act } from '@/core/act'
import { toastError } from '@/core/http/toasts'
import { useLatest } from '@/core/latest'
import type { ScreenProps } from '@/core/navigation'
import { saveRemark } from '@/core/saveRemark'
import { useComplianceStatus } from '@/core/store/refresh'
import { stylez } from '@/res'
import { pushToCustomerDetailScreen } from '@/screens/customerDetail/detail/customerDetailRoute'
import { pushToAuthorityDetailScreen } from '@/screens/signin/authority/authorityRoute'
import { pushToEditGroupScreen } from '../groups/editGroupRoute'
import { FilterLine } from './FilterLine'
import { FriendsFooter } from './FriendsFooter'
import { FriendsSearchBar } from './FriendsSearchBar'
import { FriendsSummary } from './FriendsSummary'
import { FilterSortModal, type FilterSortModalHandle } from './filter/FilterSortModal'
import { titlesOf } from './filter/filterSort'
import { selectedTab, selectedValue } from './friendsState'
import { GroupTabBar } from './GroupTabBar'
import { GuestBanner } from './GuestBanner'
import { CustomerCompliantView } from './rows/CustomerCompliantView'
import { CustomerView } from './rows/CustomerView'
import type { CustomerListItem } from './rows/customerListItem'
import { useFriends } from './useFriends'

/** The friends tab: all friends of the advisor, by group, filtered and sorted. */
function CustomerScreen({ navigation }: ScreenProps) {
  const { isComplianceOpen } = useComplianceStatus()
  const { friends, ...actions } = useFriends()
  const filterPanel = useRef<FilterSortModalHandle>(null)
  const remarkDialog = useRef<InputModalHandle>(null)

  const { isPrivate } = selectedTab(friends)
  const value = selectedValue(friends)

  const startEditing = useLatest()
  const editRemark = (customerUserId: string, remark: string) => {
    startEditing()
    remarkDialog.current?.show({ customerUserId, remark })
  }
  const changeRemark = (customerUserId: string, remark: string) => {
    const isLatest = startEditing()
    const tellFailure = (error: unknown) => {
      toastError(error)
      // Opens the dialog again with the text that was typed, unless the advisor has gone on to something else.
      if (isLatest() && navigation.isFocused()) editRemark(customerUserId, remark)
    }
    act('提交数据中...', { customerUserId, remark }, () => saveRemark(customerUserId, remark), undefined, {
      onError: tellFailure,
    })
  }

  const header = (
    <>
      <FriendsSummary
        navigation={navigation}
        isComplianceOpen={isComplianceOpen}
        scale={friends.scale}
        holders={friends.holders}
      />
      <GuestBanner navigation={navigation} />
      <GroupTabBar
        tabs={friends.tabs}
        tabIndex={friends.tabIndex}
        onChoose={actions.chooseTab}
        onEdit={() => pushToEditGroupScreen(navigation, { callback: actions.loadGroups })}
      />
      <FilterLine
        {...titlesOf(value, { isComplianceOpen, isSelectPrivateGroup: isPrivate })}
        total={friends.total}
        date={friends.page > 0 ? friends.date : ''}
        onFilter={() => filterPanel.current?.show()}
      />
    </>
  )
  const renderFriend = ({ item }: { item: CustomerListItem }) => {
    const { userId, onlyOffline, idCardNo, remark } = item
    return isComplianceOpen ? (
      <CustomerCompliantView
        memberItem={item}
        type={value.type}
        onItemPress={() => pushToAuthorityDetailScreen(navigation)}
        onEditMark={() => editRemark(userId, remark)}
      />
    ) : (
      <CustomerView
        item={item}
        type={value.type}
        isSelectPrivateGroup={isPrivate}
        onPress={() => pushToCustomerDetailScreen(navigation, { userId, onlyOffline, idCardNo })}
      />
    )
  }

  return (
    <Scaffold
      titleBarElement={<FriendsSearchBar navigation={navigation} />}
      style={stylez.bgBackground}
      modals={
        <>
          <FilterSortModal
            ref={filterPanel}
            isComplianceOpen={isComplianceOpen}
            isSelectPrivateGroup={isPrivate}
            publicValue={friends.publicValue}
            privateValue={friends.privateValue}
            onConfirmPress={(chosen) => actions.chooseValue(chosen, isPrivate)}
          />
          <InputModal ref={remarkDialog} onConfirmPress={changeRemark} />
        </>
      }
    >
      <FlashList
        data={friends.rows}
        renderItem={renderFriend}
        ListHeaderComponent={header}
        ListFooterComponent={
          <FriendsFooter friends={friends} onLoadMore={actions.loadMore} onRetry={actions.startAnew} />
        }
        refreshControl={<KQRefreshControl refreshing={friends.request?.kind === 'pull'} onRefresh={actions.refresh} />}
        // On a phone, a tab that was never in front isn't measured, and its list would load page after page.
        onEndReached={() => navigation.isFocused() && actions.loadMore()}
        onEndReachedThreshold={0.5}
        // After a refresh the list shows its top.
        maintainVisibleContentPosition={{ disabled: true }}
      />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: 'Customer', component: CustomerScreen }
