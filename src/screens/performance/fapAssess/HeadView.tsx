/*
 * Fills the dark banner with the advisor's name, level, state and three figures of the assessment.
 * The values arrive as a prop from the route, and without them the banner is still drawn, with
 * "--" for the name and the parts of the note.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import type { FapAssessWarn } from '@/core/store/slices/fapExamineDetailById'
import { conversionUnit } from '@/platform/formatters'
import { images } from '@/res'
import { DarkBanner } from '../DarkBanner'
import { MISSING } from '../figures'

/** The advisor's figures in the running assessment. */
export function HeadView({ fapAssessWarn = {} }: { fapAssessWarn?: FapAssessWarn }) {
  // The default covers only an undefined prop; null isn't allowed by the type and would fail here.
  const { FAP_USER_NAME, FAP_LEVEL, FAP_STATE, LEVEL_KEEP, CHECK_END_DATE, USER_NEW } = fapAssessWarn
  // The texts use `||`, so an empty one becomes "--" too, while `??` keeps a count of 0 for the
  // new accounts. The level has no substitute and leaves its badge blank.
  return (
    <DarkBanner
      name={FAP_USER_NAME || MISSING}
      badge={
        <View style={styles.badge}>
          <LinearGradient colors={BADGE} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.level}>
            <Text style={styles.levelText}>{FAP_LEVEL}</Text>
          </LinearGradient>
          <Image source={images.icFapTag} style={styles.tag} />
        </View>
      }
      note={`${FAP_STATE || MISSING} | ${LEVEL_KEEP || MISSING} | 下一考核日：${CHECK_END_DATE || MISSING}`}
      figures={[
        { label: '月新增账户数', value: String(USER_NEW ?? MISSING) },
        { label: '考核期交易规模', value: conversionUnit(fapAssessWarn.CHECK_INVEST_AMOUNT), unit: '万' },
        { label: '考核期PAUM', value: conversionUnit(fapAssessWarn.PAUM_SEASON), unit: '万' },
      ]}
    />
  )
}

const BADGE = ['#D19750', '#F5C178'] as const

/**
 * The tag lies over the badge's left end, from -3 to 12, and the padding of 16 keeps the level's
 * text clear of it.
 */
const styles = StyleSheet.create({
  badge: { justifyContent: 'center' },
  level: { height: 16, minWidth: 42, justifyContent: 'center', paddingLeft: 16, paddingRight: 8, borderRadius: 8 },
  levelText: { fontSize: 11.5, lineHeight: 16, color: '#141110' },
  tag: { position: 'absolute', left: -3, width: 15, height: 18 },
})
