import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import type { StarDetail } from '@/core/requests/starAdvisor'
import { colors, dimensions, fontWeights, images } from '@/res'
import { figureFontFamily } from '@/res/fontFamily'
import { getStarWealthName, isKeepingGrade, progressPercent } from '@/screens/star/star/starGrade'

const WIDTH = dimensions.sw - 40
const MINE = '#F4D7AB'
const TARGET = '#1E2236'
const GREY = '#9395A8'

/** The advisor's progress towards the grade of the next rating. */
export function UpgradeProgressBar({ starDetail }: { starDetail: StarDetail }) {
  const progress = Math.min(Math.max(starDetail.upgradeProgress ?? 0, 0), 1)
  return (
    <View style={styles.block}>
      <View style={styles.legend}>
        <View style={[styles.dot, { backgroundColor: MINE }]} />
        <Text style={styles.grey}>我的</Text>
        <View style={[styles.dot, styles.secondDot]} />
        <Text style={styles.grey}>目标</Text>
      </View>
      <View style={styles.labels}>
        <Text style={styles.label}>
          {isKeepingGrade(starDetail) ? '保级进度' : '升级进度'}
          {'  '}
          <Text style={styles.percent}>{progressPercent(starDetail.upgradeProgress)}</Text>
        </Text>
        <Text style={styles.grey}>{getStarWealthName(starDetail.nextStar)}</Text>
      </View>
      <View style={styles.bar}>
        <View style={styles.track} />
        <View style={[styles.track, { width: WIDTH * progress, backgroundColor: MINE }]} />
        {progress > 0 && (
          <Image source={images.icCfgwProgressLightSpot} style={[styles.spot, { left: WIDTH * progress - 11.5 }]} />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { width: WIDTH, alignSelf: 'center' },
  legend: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: 6, height: 6, marginRight: 4, borderRadius: 3 },
  secondDot: { marginLeft: 12, backgroundColor: TARGET },
  grey: { fontSize: 12, color: GREY },
  labels: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline', marginTop: 4 },
  label: { fontSize: 12, color: MINE },
  percent: {
    fontFamily: figureFontFamily,
    fontSize: 24,
    fontWeight: fontWeights.DINAlternate,
    fontVariant: ['tabular-nums'],
    color: colors.white,
  },
  bar: { width: WIDTH, height: 22, justifyContent: 'center' },
  track: {
    position: 'absolute',
    top: 9.5,
    left: 0,
    width: WIDTH,
    height: 3,
    borderRadius: 1.5,
    backgroundColor: TARGET,
  },
  spot: { position: 'absolute', top: 0, width: 23, height: 22 },
})
