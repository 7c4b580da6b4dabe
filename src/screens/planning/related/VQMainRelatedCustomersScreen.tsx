import { LinearGradient } from 'expo-linear-gradient'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import { LoadMoreList } from '@/components/lists/LoadMoreList'
import { Scaffold } from '@/components/Scaffold'
import { act } from '@/core/act'
import { inTurn } from '@/core/inTurn'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { type ExistingCustomerRow, requestAssociateCustomer } from '@/core/requests/planningCustomers'
import { formatMobilePhone } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { colors, DANGEROUS_AREA_HEIGHT, fontWeights, images } from '@/res'
import { FriendSearchField } from '../FriendSearchField'
import { loadCustomers } from '../loadCustomers'
import { useSearchedList } from '../useSearchedList'
import { VQButton } from '../widgets/VQButton'
import { type RelatedCustomersParams, VQ_MAIN_RELATED_CUSTOMERS } from './relatedCustomersRoute'

/** Links a typed-in customer with a friend. */
function VQMainRelatedCustomersScreen({ navigation, route }: ScreenProps<RelatedCustomersParams>) {
  const { customerId, originalUserId, relatedCallBack, setOriginalUserIdCallBack } = route.params
  const [queryText, setQueryText] = useState('')
  const [chosen, setChosen] = useState<ExistingCustomerRow | null>(null)
  const { list, query } = useSearchedList<ExistingCustomerRow>(queryText, 1000)
  const linkedId = useRef(originalUserId)

  const link = ({ customerUserId, userName, phoneNum }: ExistingCustomerRow) =>
    act(
      '加载中..',
      customerUserId,
      () =>
        inTurn(`customer ${customerId}`, async () => {
          const link = { customerUserId, customerId, originalUserId: linkedId.current }
          relatedCallBack((await requestAssociateCustomer(link)) ?? { userName, phoneNum })
          setOriginalUserIdCallBack(customerUserId)
          linkedId.current = customerUserId
        }),
      () => closeScreen(navigation),
      { onError: () => nativeToast('网络问题，请稍后再试') },
    )
  return (
    <Scaffold titleBar={{ title: '关联好友' }}>
      <FriendSearchField value={queryText} onChangeText={setQueryText} />
      <View style={styles.ground}>
        <LoadMoreList
          controller={list}
          onLoad={loadCustomers({ customerTag: '2', queryText: query })}
          keyExtractor={({ customerId: id }) => id}
          renderFlatItem={({ item }) => (
            <FriendRow friend={item} isChosen={item.customerUserId === chosen?.customerUserId} onPress={setChosen} />
          )}
        />
        <VQButton
          type="gradient"
          text="修改关联"
          disable={!chosen}
          style={styles.button}
          onPress={() => chosen && link(chosen)}
        />
      </View>
    </Scaffold>
  )
}

type FriendRowProps = {
  friend: ExistingCustomerRow
  isChosen: boolean
  onPress: (friend: ExistingCustomerRow) => void
}

function FriendRow({ friend, isChosen, onPress }: FriendRowProps) {
  const text = [styles.text, isChosen && styles.chosenText]
  return (
    <KQCard shadow style={styles.card} onPress={() => onPress(friend)}>
      <View style={styles.row}>
        {isChosen && <LinearGradient colors={['#4C8EFF', '#5C7FFF']} start={LEFT} end={RIGHT} style={styles.fill} />}
        <Text numberOfLines={1} style={[text, styles.name]}>
          {friend.userName ?? '- -'}
        </Text>
        <Text style={[text, styles.phone]}>{friend.phoneNum ? formatMobilePhone(friend.phoneNum) : '- -'}</Text>
        {isChosen ? <Image source={images.icVqChecked} style={styles.mark} /> : <View style={styles.mark} />}
      </View>
    </KQCard>
  )
}

const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: colors.background },
  card: { height: 50, marginVertical: 6 },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    borderRadius: 8,
    overflow: 'hidden',
  },
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  text: { fontSize: 18, color: colors.title },
  chosenText: { color: colors.white },
  name: { width: '30%', paddingRight: 8, fontWeight: fontWeights.Bold },
  phone: { flex: 1 },
  mark: { width: 18, height: 18, borderRadius: 9, backgroundColor: '#E8EAF2' },
  button: { marginTop: 12, marginBottom: 30 + DANGEROUS_AREA_HEIGHT },
})

export const STACK_CONFIG = { name: VQ_MAIN_RELATED_CUSTOMERS, component: VQMainRelatedCustomersScreen }
