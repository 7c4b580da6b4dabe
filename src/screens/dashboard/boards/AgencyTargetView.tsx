/*
 * Shows how far the targets for a month, quarter or year have been reached. The picker sets the
 * period, which selects both a name and an entry of dashboardData.targets, and AgencyTargetTemp
 * chooses one of three layouts for it: no target, the leader's or the advisor's. Rates arrive as
 * fractions and are used twice, as a percentage by RateText and as a width by Bar.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { TimeDimensionsPicker } from '@/components/pickers/TimeDimensionsPicker'
import { type DataBoard, LoginPermissionType, type PeriodTargets, type TargetProgress } from '@/core/requests/dashboard'
import { formatMarketValue } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'
import { Card } from '../Card'
import { formatRate } from '../figures'

type AgencyTargetViewProps = { permissionType: LoginPermissionType | null; dashboardData: DataBoard }

/**
 * The order must match the picker's tabs and dashboardData.targets, since one index serves all
 * three. The names are put after 本, as in 本季度.
 */
const periodNames = ['月', '季度', '年度']

/** The targets for new investments: the organisation's and, for institutional advisors, their own. */
export function AgencyTargetView({ permissionType, dashboardData }: AgencyTargetViewProps) {
  // Index 0 is the month, so that is what shows first. The lookups below assert that an entry
  // exists, so the board has to bring targets for all three periods.
  const [period, setPeriod] = useState(0)
  return (
    <Card>
      <TimeDimensionsPicker title="机构目标进度" tabIndex={period} onTabIndexChanged={setPeriod} />
      <View style={styles.panel}>
        <AgencyTargetTemp
          isLeader={permissionType === LoginPermissionType.FZR}
          name={periodNames[period]!}
          targets={dashboardData.targets[period]!}
        />
      </View>
    </Card>
  )
}

type AgencyTargetTempProps = { isLeader: boolean; name: string; targets: PeriodTargets }

function AgencyTargetTemp({ isLeader, name, targets: { unit, personal, contribution } }: AgencyTargetTempProps) {
  // A target of null or 0 counts as not set. The organisation's target decides for everyone:
  // without it an advisor doesn't see the personal progress or the contribution either.
  if (!unit.target) {
    return (
      <View style={styles.row}>
        <View>
          <Text style={styles.noTarget}>本{name}新增投资规模</Text>
          <Text style={styles.amount}>{formatMarketValue(unit.amount)}</Text>
        </View>
        <Text style={styles.light}>暂未设置目标</Text>
      </View>
    )
  }
  // True for FZR alone. Someone with FZR_TG, or with no permission type, gets the advisor's layout
  // below.
  if (isLeader) {
    return (
      <View>
        <RateText label={`本${name}新增投资规模`} rate={unit.rate} color={BLUE} />
        <Bar rate={unit.rate} color={BLUE} track="#ECF2F8" />
        <View style={styles.row}>
          <Text style={styles.light}>已完成：{formatMarketValue(unit.amount)}</Text>
          <Text style={styles.light}>目标：{formatMarketValue(unit.target)}</Text>
        </View>
      </View>
    )
  }
  // The organisation's progress and the advisor's own stand one above the other, in different
  // colours to tell them apart. The contribution has no target and therefore no bar.
  return (
    <View style={styles.blocks}>
      <View>
        <TargetRow label="机构新增投资规模目标" progress={unit} color={BLUE} />
        <Bar rate={unit.rate} color={BLUE} track="#ECF2F8" />
      </View>
      <View>
        <TargetRow label="我的新增投资规模目标" progress={personal} color={colors.primary} />
        <Bar rate={personal.rate} color={colors.gold} track="#F5EAD1" />
      </View>
      <View style={styles.contribution}>
        <RateText label="机构中我的新增投资规模贡献度" rate={contribution} color="#FE5649" />
      </View>
    </View>
  )
}

/**
 * The label with its rate and the amounts share a line if they fit; otherwise the row wraps. The
 * automatic left margin keeps the amounts at the right edge in both cases.
 */
function TargetRow({ label, progress, color }: { label: string; progress: TargetProgress; color: string }) {
  return (
    <View style={styles.row}>
      <RateText label={label} rate={progress.rate} color={color} />
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.light, styles.amounts]}>
        {formatMarketValue(progress.amount)} / {formatMarketValue(progress.target)}
      </Text>
    </View>
  )
}

/**
 * The rate is nested in the label's Text so that both flow as one line of text. A fraction of
 * 0.12345 reads 12.35%, and null reads "--".
 */
const RateText = ({ label, rate, color }: { label: string; rate: number | null; color: string }) => (
  <Text style={styles.label}>
    {label} <Text style={[styles.rate, { color }]}>{formatRate(rate)}</Text>
  </Text>
)

/** A bar never gets longer than its track; the figure beside it tells by how much a target is exceeded. */
function Bar({ rate, color, track }: { rate: number | null; color: string; track: string }) {
  // A rate of 1.2 gives a share of 1 and a width of "100%", although the text says 120%. A null or
  // negative rate gives 0, which leaves the bare track.
  const share = Math.min(Math.max(rate ?? 0, 0), 1)
  return (
    <View style={[styles.bar, { backgroundColor: track }]}>
      <View style={[styles.fill, { width: `${share * 100}%`, backgroundColor: color }]} />
    </View>
  )
}

/**
 * Declared below the components that use it, which works because they read it when they render,
 * after the whole module has run.
 */
const BLUE = '#0F83FF'

/**
 * The bar clips its fill, so that even a very short fill keeps within the rounded ends of the
 * track.
 */
const styles = StyleSheet.create({
  panel: { margin: 12, padding: 12, borderRadius: 8, backgroundColor: '#FAFAFC' },
  blocks: { gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 4 },
  // Long amounts move to a line of their own.
  amounts: { marginLeft: 'auto' },
  noTarget: { fontSize: 13, fontWeight: fontWeights.Semibold, color: colors.primary },
  amount: { marginTop: 6, fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  light: { fontSize: 12, color: colors.contentLight, fontVariant: ['tabular-nums'] },
  label: { fontSize: 13, color: colors.title },
  rate: { fontWeight: fontWeights.Semibold },
  bar: { height: 6, marginVertical: 8, borderRadius: 3, overflow: 'hidden' },
  fill: { height: 6, borderRadius: 3 },
  contribution: { paddingTop: 12, borderTopWidth: dimensions.hair, borderTopColor: colors.line },
})
