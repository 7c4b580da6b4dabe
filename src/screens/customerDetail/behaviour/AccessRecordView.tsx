import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { FooterView } from '@/components/lists/FooterView'
import type { FooterType } from '@/components/lists/footerType'
import type { AccessRecord } from '@/core/requests/customerDetail'
import { colors, dimensions, fontWeights } from '@/res'
import { AccessRecordItem } from './AccessRecordItem'
import { accessDays } from './accessRecordRules'
import { NoData } from './NoData'

type AccessRecordViewProps = {
  data: AccessRecord[]
  footType: FooterType
  onlyOffline?: number
  onLoadMore: () => void
}

/** The advisor's material that the friend has opened, day by day. */
export function AccessRecordView({ data, footType, onlyOffline, onLoadMore }: AccessRecordViewProps) {
  if (onlyOffline === 1 || data.length === 0) return <NoData />
  return (
    <View>
      {accessDays(data).map(({ date, records }) => (
        <View key={date}>
          <Text style={styles.date}>{date}</Text>
          {records.map((record, index) => (
            <AccessRecordItem key={index} data={record} showLine={index < records.length - 1} />
          ))}
        </View>
      ))}
      <FooterView type={footType} onDragLoadMorePress={onLoadMore} onErrorPress={onLoadMore} />
    </View>
  )
}

const styles = StyleSheet.create({
  date: { padding: dimensions.h, fontSize: 16, fontWeight: fontWeights.Bold, color: colors.title },
})
