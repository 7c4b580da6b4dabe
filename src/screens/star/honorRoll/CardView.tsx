/*
 * Draws a grade as a card: a gradient head with the titles and perhaps a medal, then one row per
 * winner. The card works out each winner's figure from the category and hands it down, so the rows
 * know nothing of the kinds of list. Both sorts of row share the same inner layout; the advisor's
 * own is wrapped in a shadow and a gradient and drawn in white.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQImage } from '@/components/media/KQImage'
import { ShadowView } from '@/components/ShadowView'
import type { HonorRankItem } from '@/core/requests/honorRoll'
import { colors, dimensions, fontWeights } from '@/res'
import { type HonorGrade, rankFigure } from './honorLists'

/** One grade of an award list with its winners. The advisor's own row is highlighted. */
export const CardView = ({ category, grade }: { category: string; grade: HonorGrade }) => (
  <View style={styles.card}>
    <LinearGradient colors={HEAD} style={styles.head}>
      {grade.medal && (
        <View style={styles.medalColumn}>
          <Image source={grade.medal} style={styles.medal} />
        </View>
      )}
      <View style={[styles.headTexts, !grade.medal && styles.withoutMedal]}>
        <Text numberOfLines={1} style={styles.title}>
          {grade.title}
        </Text>
        <Text numberOfLines={1} style={styles.tip}>
          {grade.tip}
        </Text>
      </View>
    </LinearGradient>
    {grade.rows.map((item, index) => {
      // The category decides the unit: a family office row shows a number of cases, other lists an
      // amount.
      const figure = rankFigure(category, item)
      // The own row gets no dividing line, as its coloured box already sets it apart. Rows are
      // keyed by position, which fits because they hold no state.
      if (item.isSelf) return <OwnRow key={index} item={item} figure={figure} />
      return (
        <View key={index} style={styles.row}>
          <Row item={item} figure={figure} />
          {index < grade.rows.length - 1 && <View style={styles.line} />}
        </View>
      )
    })}
  </View>
)

type RowProps = { item: HonorRankItem; figure: string }

/**
 * The gradient lies inside the shadow view and fills it, so both need the same corner radius of 8.
 */
const OwnRow = (props: RowProps) => (
  <ShadowView shadowColor="#B5674C" style={styles.ownRow}>
    <LinearGradient colors={OWN} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.ownFill}>
      <Row {...props} isOwn />
    </LinearGradient>
  </ShadowView>
)

/**
 * Returns a fragment, so the parent has to lay the parts out in a line; styles.row and
 * styles.ownFill both do. A rank of one digit gets a leading zero: '7' becomes '07', while '12'
 * stays as it is. On the own row '我' takes the place of the user name.
 */
function Row({ item, figure, isOwn = false }: RowProps & { isOwn?: boolean }) {
  // This is false for other rows, and React Native skips false entries in a style array. It stands
  // last in each array so that white wins over the usual colour.
  const white = isOwn && styles.white
  return (
    <>
      <Text style={[styles.rank, white]}>{item.rankNo.replace(/^\d$/, '0$&')}</Text>
      <KQImage path={item.headPic} style={styles.avatar} />
      <View style={styles.names}>
        <Text numberOfLines={1} style={[styles.name, white]}>
          {isOwn ? '我' : item.userName}
        </Text>
        <Text numberOfLines={1} style={[styles.unit, white]}>
          {item.unitName}
        </Text>
      </View>
      <Text style={[styles.figure, white]}>{figure}</Text>
    </>
  )
}

/**
 * The const assertion keeps these as tuples of two colours instead of string arrays of unknown
 * length.
 */
const HEAD = ['#FDE5DA', '#FFF6F5'] as const
const OWN = ['#E5AC95', '#D48F75'] as const
/** The medal stands above the column of ranks. */
const RANK_WIDTH = 58

/**
 * The own row reaches 6 beyond the card on each side, so its inner padding is 22, that is 16 + 6,
 * and its columns line up with those of the other rows. The medal column starts at 16 and is
 * RANK_WIDTH wide like the ranks, which puts both centres at 16 + 29 = 45. Change these numbers
 * together.
 */
const styles = StyleSheet.create({
  card: {
    width: dimensions.cw,
    marginLeft: dimensions.h,
    marginBottom: 20,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  head: { flexDirection: 'row', height: 72, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  medalColumn: { width: RANK_WIDTH, marginLeft: 16, alignItems: 'center' },
  medal: { width: 47, height: 63 },
  headTexts: { flex: 1, justifyContent: 'center', paddingRight: 12 },
  withoutMedal: { paddingLeft: 32 },
  title: { fontSize: 17, fontWeight: fontWeights.Semibold, color: '#281608' },
  tip: { marginTop: 4, fontSize: 12, color: '#907C6C' },

  row: { flexDirection: 'row', alignItems: 'center', height: 64, paddingHorizontal: 16 },
  line: {
    position: 'absolute',
    right: 16,
    bottom: 0,
    left: 16,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.line,
  },
  ownRow: { height: 64, marginHorizontal: -6, marginBottom: -1, zIndex: 1, borderRadius: 8 },
  ownFill: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 22, borderRadius: 8 },
  rank: {
    minWidth: RANK_WIDTH,
    fontSize: 14,
    fontWeight: fontWeights.Bold,
    color: '#1F2F44',
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
  },
  avatar: { width: 32, height: 32, marginRight: 9, borderRadius: 16 },
  names: { flex: 1, marginRight: 8 },
  name: { fontSize: 14, color: colors.title },
  unit: { marginTop: 3, fontSize: 12, color: colors.contentLight },
  figure: { fontSize: 14, color: colors.title, fontVariant: ['tabular-nums'] },
  white: { color: colors.white },
})
