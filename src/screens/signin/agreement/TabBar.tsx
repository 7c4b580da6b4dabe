/*
 * Draws a row of equally wide steps, each a title above a marker with half a connecting line on
 * either side. A step's look follows from comparing its index with agreementStep: smaller is done,
 * equal is current, larger lies ahead. TabBar compares and hands Marker and Connector plain
 * booleans. It keeps no state, so a new agreementStep from the parent moves it on.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { colors, fontWeights, images } from '@/res'

type Props = {
  routes?: { key: string; title: string }[]
  /** The index of the current one. */
  agreementStep?: number
}

/** The steps of a signing. Only its buttons lead from one to the next. */
export function TabBar({ routes = [], agreementStep = 0 }: Props) {
  return (
    <View style={styles.bar}>
      {routes.map(({ key, title }, index) => (
        <View key={key} style={styles.step}>
          <Text
            style={[styles.title, index === agreementStep && styles.current, index > agreementStep && styles.ahead]}
          >
            {title}
          </Text>
          <View style={styles.markerRow}>
            <Connector isHidden={index === 0} isDone={agreementStep >= index} />
            <Marker isDone={index < agreementStep} isCurrent={index === agreementStep} />
            <Connector isHidden={index === routes.length - 1} isDone={agreementStep > index} />
          </View>
        </View>
      ))}
    </View>
  )
}

/**
 * The current step is a ring around a coloured dot, a later one a grey dot in a narrower box.
 */
function Marker({ isDone, isCurrent }: { isDone: boolean; isCurrent: boolean }) {
  if (isDone) return <Image source={images.icChecked} style={styles.marker} />
  return (
    <View style={[styles.marker, isCurrent ? styles.ring : styles.small]}>
      <View style={[styles.dot, isCurrent && styles.done]} />
    </View>
  )
}

/**
 * Two halves meet between neighbours and must agree: with agreementStep 1, the right half of step
 * 0 (1 > 0) and the left half of step 1 (1 >= 1) are coloured, the right half of step 1 (1 > 1) is
 * grey. Hidden halves keep their width, which holds the marker under its title.
 */
function Connector({ isHidden, isDone }: { isHidden: boolean; isDone: boolean }) {
  return <View style={[styles.connector, isDone && styles.done, isHidden && styles.hidden]} />
}

const MARKER_SIZE = 20

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingVertical: 16, backgroundColor: colors.white },
  step: { flex: 1, alignItems: 'center' },
  title: { color: colors.title, fontSize: 13 },
  current: { color: colors.primary, fontWeight: fontWeights.Semibold },
  ahead: { color: colors.grey },
  markerRow: { flexDirection: 'row', alignSelf: 'stretch', alignItems: 'center', marginTop: 8 },
  marker: { width: MARKER_SIZE, height: MARKER_SIZE, alignItems: 'center', justifyContent: 'center' },
  ring: { borderWidth: 1, borderRadius: MARKER_SIZE / 2, borderColor: colors.primary },
  small: { width: 10 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.grey300 },
  connector: { flex: 1, height: 2, backgroundColor: colors.grey300 },
  done: { backgroundColor: colors.primary },
  hidden: { opacity: 0 },
})
