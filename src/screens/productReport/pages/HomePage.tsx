import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQImage } from '@/components/media/KQImage'
import type { ProdCapacityIndex } from '@/core/requests/weeklyReport'
import { colors, dimensions, fontWeights, images } from '@/res'
import { REPORT_BROWN } from '../reportColors'
import { periodText } from '../reportTexts'

type HomePageProps = { height: number; data?: ProdCapacityIndex; onViewPress: () => void }

/** The cover with the week and the advisor. It doesn't scroll, so it is drawn smaller on low phones. */
export function HomePage({ height, data, onViewPress }: HomePageProps) {
  const [coverHeight, setCoverHeight] = useState(0)
  const scale = Math.min(1, (height - FOOT) / coverHeight)
  const facts = [
    ['所属机构', data?.shopmngUnitName],
    ['所属地市', data?.shopmngAreaName],
    ['所属团队', data?.shopmngTeamName],
  ]
  return (
    <View style={[styles.page, { height }]}>
      <View
        style={[styles.cover, { transform: [{ scale }] }]}
        onLayout={({ nativeEvent }) => setCoverHeight(nativeEvent.layout.height)}
      >
        <Image source={images.icProductRexHomeTitle} style={styles.title} />
        <View style={styles.period}>
          <Image source={images.icProductRexHomeDateL} style={styles.rule} />
          <Text style={styles.dates}>{periodText(data?.beginTime, data?.endTime)}</Text>
          <Image source={images.icProductRexHomeDateR} style={styles.rule} />
        </View>
        <Image source={images.icProductRexCardHead} style={styles.cardHead} />
        <View style={styles.card}>
          <KQImage path={data?.shopmngHeadPic} style={styles.avatar} />
          <Text numberOfLines={1} style={styles.name}>
            {data?.shopmngName}
          </Text>
          {facts.map(([label, value]) => (
            <Text key={label} style={styles.fact}>
              {label} <Text style={styles.value}>{value || '--'}</Text>
            </Text>
          ))}
          <KQTouchableOpacity activeOpacity={0.7} style={styles.button} onPress={onViewPress}>
            <Text style={styles.buttonText}>立即查看</Text>
          </KQTouchableOpacity>
        </View>
      </View>
    </View>
  )
}

const FOOT = 32
const HEAD_HEIGHT = (dimensions.cw * 112) / 351

const styles = StyleSheet.create({
  page: { width: dimensions.sw, justifyContent: 'center', paddingBottom: FOOT },
  cover: { alignItems: 'center' },
  title: { width: 260, height: 84 },
  period: { flexDirection: 'row', alignItems: 'center', marginTop: 16, marginBottom: 32 },
  rule: { width: 52, height: 10 },
  dates: { marginHorizontal: 8, fontSize: 13, lineHeight: 18, color: REPORT_BROWN },
  cardHead: { width: dimensions.cw, height: HEAD_HEIGHT },
  card: {
    width: dimensions.cw,
    marginTop: -20,
    paddingTop: 28,
    paddingBottom: 32,
    alignItems: 'center',
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  avatar: { width: 64, height: 64, borderRadius: 32 },
  name: {
    marginTop: 12,
    marginBottom: 16,
    paddingHorizontal: 16,
    fontSize: 20,
    lineHeight: 28,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
  },
  fact: {
    marginBottom: 8,
    paddingHorizontal: 16,
    fontSize: 15,
    lineHeight: 21,
    textAlign: 'center',
    color: colors.contentLight,
  },
  value: { color: colors.title },
  button: {
    width: 200,
    height: 44,
    marginTop: 20,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.gold,
  },
  buttonText: { fontSize: 16, fontWeight: fontWeights.Medium, color: colors.white },
})
