/*
 * Draws the panel of figures that the studio screen and its detail screen share. The counts are
 * shown as they come, with 0 for null, while the rate first goes through `retention`, which
 * decides between a number and dashes and picks the colour. The panel has no ground of its own:
 * its light texts need a dark picture behind them.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, fontWeights } from '@/res'
import { type StudioFigures as Figures, retention } from './retention'

/**
 * Without `onDetailPress` the link to the details is left out, as on the detail screen itself.
 */
type StudioFiguresProps = { studio: Figures; onDetailPress?: () => void }

/**
 * Exported so that the rows of the detail screen mark a low rate in the same colour.
 */
export const WARNING = '#e94543'

/** The size, the investors and the retention rate of a studio. */
export function StudioFigures({ studio, onDetailPress }: StudioFiguresProps) {
  const { total, investNum, stockNum, teamRetentionRate } = studio
  // Null when `investNum` is 0: dashes then replace the rate, and the percent sign goes too.
  const kept = retention(investNum, teamRetentionRate)
  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <Text style={styles.text}>
          团队人数：<Text style={styles.gold}>{total ?? 0}人</Text>
        </Text>
        {onDetailPress && (
          <KQTouchableOpacity activeOpacity={0.6} style={styles.detail} onPress={onDetailPress}>
            <Text style={styles.text}>查看详情 &gt;</Text>
          </KQTouchableOpacity>
        )}
      </View>
      <View style={styles.figures}>
        <Figure name="组合投资好友数" value={investNum ?? 0} />
        <Figure name="组合存量好友数" value={stockNum ?? 0} />
        <Figure
          name="工作室留存率"
          value={kept ? kept.rate : '- -'}
          unit={kept ? '%' : ''}
          color={kept?.isLow ? WARNING : undefined}
        />
      </View>
    </View>
  )
}

type FigureProps = { name: string; value: number | string; unit?: string; color?: string }

/**
 * The default colour applies to undefined but not to null, so a caller without a warning has to
 * pass undefined. The unit sits inside the value's text and therefore shrinks with it.
 */
const Figure = ({ name, value, unit, color = GOLD }: FigureProps) => (
  <View style={styles.figure}>
    <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, { color }]}>
      {value}
      <Text style={styles.unit}>{unit}</Text>
    </Text>
    <Text style={styles.name}>{name}</Text>
  </View>
)

/**
 * `Figure` can name this constant above its declaration because a default is evaluated when the
 * function is called, after the module has run.
 */
const GOLD = '#E4D397'

const styles = StyleSheet.create({
  panel: { flex: 1, justifyContent: 'center' },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', height: 48 },
  text: { fontSize: 14, color: colors.white },
  gold: { color: GOLD },
  detail: { height: 48, justifyContent: 'center' },
  // Aligned at the bottom, so that a smaller figure stands on the same line as the others.
  figures: { flexDirection: 'row', alignItems: 'flex-end' },
  figure: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 6 },
  value: { fontSize: 24, fontWeight: fontWeights.Semibold },
  unit: { fontSize: 14 },
  name: { fontSize: 12, color: 'rgba(255, 255, 255, 0.75)' },
})
