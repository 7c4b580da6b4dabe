import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ScrollView, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { type HealthGift, requestTervaleList } from '@/core/requests/healthGifts'
import { useLoad } from '@/core/useLoad'
import { useVisit } from '@/platform/useVisit'
import { colors, dimensions } from '@/res'
import { HealthCardView } from './HealthCardView'
import { cardsOf } from './healthCards'
import { TERVALE_HEALTH_PACKAGE } from './healthPackageRoute'

/** The health gifts that the advisor's stars have brought. */
function TervaleHealthPackageScreen() {
  const { bottom } = useSafeAreaInsets()
  // Cards are activated, used and given away on pages that know nothing of this list.
  const { type, data, load } = useLoad(requestTervaleList, '', { visit: useVisit() })
  return (
    <Scaffold titleBar={{ title: 'Tervale健康礼包', bottomLine: true }}>
      <StatefulContainer type={data?.length === 0 ? 'empty' : type} onErrorPress={load} onEmptyPress={load}>
        <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
          <Text style={styles.notes}>
            {'注意事项:\n1.因评星工作需要，健康礼包发放可能会有1-7天延迟； \n2.陪诊卡与洁牙卡仅限激活人本人使用。'}
          </Text>
          {data?.map((gift, index) => (
            <View key={index}>
              {index > 0 && <Divider size="middle" />}
              <Gift gift={gift} />
            </View>
          ))}
        </ScrollView>
      </StatefulContainer>
    </Scaffold>
  )
}

const Gift = ({ gift }: { gift: HealthGift }) => (
  <View style={styles.gift}>
    <View style={styles.header}>
      <Text numberOfLines={1} style={styles.number}>
        礼包编号：{gift.giftsNo}
      </Text>
      <Text style={styles.time}>发放时间：{gift.grantTime.slice(0, 10) || '--'}</Text>
    </View>
    {cardsOf(gift).map((card) => (
      <HealthCardView key={card.type} card={card} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  notes: {
    paddingVertical: 12,
    paddingHorizontal: dimensions.h,
    backgroundColor: colors.background,
    fontSize: 12,
    lineHeight: 20,
    color: colors.contentLight,
  },
  gift: { gap: 14, paddingTop: 14, paddingBottom: 20, paddingHorizontal: dimensions.h },
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  number: { flex: 1, marginRight: 8, fontSize: 13, color: colors.title, fontVariant: ['tabular-nums'] },
  time: { fontSize: 13, color: colors.contentLight, fontVariant: ['tabular-nums'] },
})

export const STACK_CONFIG = { name: TERVALE_HEALTH_PACKAGE, component: TervaleHealthPackageScreen }
