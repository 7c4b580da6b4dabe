import { useEffect, useRef } from 'react'
import { FlatList } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Divider } from '@/components/Divider'
import { EmptyView } from '@/components/lists/EmptyView'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { QueriesContainer } from '@/components/lists/QueriesContainer'
import { Scaffold } from '@/components/Scaffold'
import { useQuerySchoolBindinfo, useQuerySchoolCoinList } from '@/core/requests/schoolCoins'
import { configIQKeyboard } from '@/platform/host'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { stylez } from '@/res'
import { BindCountModal, type BindCountModalHandle } from './BindCountModal'
import { KQ_SCHOOL_GOLD_COIN } from './goldCoinRoute'
import { coinTotal } from './goldCoins'
import { SchoolGoldCoinHeader } from './SchoolGoldCoinHeader'
import { SchoolGoldCoinItem } from './SchoolGoldCoinItem'

/** Gold coins of the business school that the advisor's ratings have brought. */
function KqSchoolGoldCoinScreen() {
  const { bottom } = useSafeAreaInsets()
  const binding = useQuerySchoolBindinfo()
  const coins = useQuerySchoolCoinList()
  const { refreshing, onRefresh } = useOnRefresh(() => Promise.all([binding.refetch(), coins.refetch()]))
  const bindModal = useRef<BindCountModalHandle>(null)

  useEffect(() => {
    configIQKeyboard({ enable: '1', distance: '70' })
    return () => configIQKeyboard({ enable: '0', distance: '0' })
  }, [])
  return (
    <Scaffold
      titleBar={{ title: 'Tavric商学金币', bottomLine: true }}
      modals={<BindCountModal ref={bindModal} onBindSuccess={() => void onRefresh()} />}
    >
      <QueriesContainer
        result={[binding, coins]}
        style={stylez.flex1}
        renderContent={([bindInfo, records]) => (
          <FlatList
            data={records}
            keyExtractor={(_record, index) => String(index)}
            refreshControl={<KQRefreshControl refreshing={refreshing} onRefresh={() => void onRefresh()} />}
            ListHeaderComponent={
              <SchoolGoldCoinHeader
                bindInfo={bindInfo}
                coinCount={coinTotal(records, bindInfo.school !== null)}
                onBindPress={() => bindModal.current?.show()}
              />
            }
            renderItem={({ item }) => <SchoolGoldCoinItem coinData={item} />}
            ItemSeparatorComponent={Separator}
            contentContainerStyle={{ paddingBottom: bottom }}
            ListEmptyComponent={<EmptyView isEmpty style={{ height: 300 }} />}
          />
        )}
      />
    </Scaffold>
  )
}

const Separator = () => <Divider wingLeft={14} />

export const STACK_CONFIG = { name: KQ_SCHOOL_GOLD_COIN, component: KqSchoolGoldCoinScreen }
