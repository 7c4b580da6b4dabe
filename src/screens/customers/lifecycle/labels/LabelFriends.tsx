/*
 * Renders friends as rows of a FlashList and mounts the strategy sheet beside it. A row's button
 * opens the sheet for the label in choice, a press on the row itself leads to the friend's detail
 * screen, and a strategy picked in the sheet opens as a web page. The caller holds the list's
 * data, the strategies and the ref of the sheet, so it can open the same sheet from elsewhere too.
 */
import { useNavigation } from '@react-navigation/native'
import { FlashList, type FlashListProps } from '@shopify/flash-list'
import type { RefObject } from 'react'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import type { Navigation } from '@/core/navigation'
import type { OperationUser, SensorsStrategy } from '@/core/requests/lifecycle'
import type { StatefulType } from '@/core/statefulType'
import { pushToCustomerDetailScreen } from '@/screens/customerDetail/detail/customerDetailRoute'
import { pushToWebScreen } from '@/web/webRoute'
import { MaintainModal, type MaintainModalHandle } from './MaintainModal'
import { SmartInvestCustomer } from './SmartInvestCustomer'
import type { LabelChoice } from './useLabelChoice'

/**
 * The omitted props are set by the component itself. What remains is spread onto the FlashList
 * last, so a caller's value wins over the ones written before it.
 */
type LabelFriendsProps = Omit<FlashListProps<OperationUser>, 'data' | 'renderItem' | 'ListFooterComponent'> & {
  /** null while no label is chosen. */
  friends: { type: StatefulType; data: OperationUser[] | null; load: () => void } | null
  choice: LabelChoice
  strategies: SensorsStrategy[]
  sheet: RefObject<MaintainModalHandle | null>
  onShare: (strategy: SensorsStrategy) => void
}

/** The list of friends with the chosen label, under the screen's other content, and the sheet with its strategies. */
export function LabelFriends({ friends, choice, strategies, sheet, onShare, ...list }: LabelFriendsProps) {
  const navigation = useNavigation<Navigation>()
  // Runs when a strategy is pressed in the sheet: the page is pushed first, then onShare tells the
  // caller which strategy it was.
  const openStrategy = (strategy: SensorsStrategy) => {
    pushToWebScreen(navigation, { uri: strategy.strategyUrl, title: '' })
    onShare(strategy)
  }
  // The footer carries the list's state. Loaded data of length 0 shows "empty" whatever the type
  // says, null data shows the type as it is, and without friends there is no footer.
  return (
    <>
      <FlashList
        data={friends?.data}
        renderItem={({ item }) => (
          <SmartInvestCustomer
            user={item}
            haveValidStrategie={choice.hasStrategies}
            onMaintainPress={() => sheet.current?.show({ customerLabelId: choice.labelId })}
            onItemPress={() => {
              // The user's field is idcardNo, while the route's parameter is idCardNo.
              const { userId, onlyOffline, idcardNo } = item
              pushToCustomerDetailScreen(navigation, { userId, onlyOffline, idCardNo: idcardNo })
            }}
          />
        )}
        ListFooterComponent={
          friends && (
            <StatefulContainer type={friends.data?.length === 0 ? 'empty' : friends.type} onErrorPress={friends.load} />
          )
        }
        // After a change of label the list stays where it is scrolled.
        maintainVisibleContentPosition={{ disabled: true }}
        {...list}
      />
      <MaintainModal ref={sheet} strategies={strategies} onSharePress={openStrategy} />
    </>
  )
}
