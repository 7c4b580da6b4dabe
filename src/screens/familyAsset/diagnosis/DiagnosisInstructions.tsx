import type { ReactNode } from 'react'
import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { ProductShelfCode } from '@/core/requests/familyAssetThemes'
import { colors, fontWeights, images } from '@/res'
import { BCText } from './BCText'
import { type CategoryDiagnosisResult, calculateParsedResult } from './diagnosisRules'
import { type DiagnosisGoalCard, goalsHeadline, parseCarouselCardData } from './goalCards'
import { NotchedSeparateView } from './NotchedSeparateView'

type DiagnosisInstructionsProps = {
  shelfCode: string
  parsedResult: CategoryDiagnosisResult
  /** The chosen goal among the open ones. */
  selectedIndex: number | undefined
  onPressCarouselItem: (card: DiagnosisGoalCard) => void
}

/** The reached goals, and the open ones, of which one is chosen. */
export function DiagnosisInstructions({
  shelfCode,
  parsedResult,
  selectedIndex,
  onPressCarouselItem,
}: DiagnosisInstructionsProps) {
  const { achievedData, unAchievedData } = parseCarouselCardData(shelfCode, parsedResult)
  return (
    <View>
      <BCText
        value={goalsHeadline(calculateParsedResult(parsedResult))}
        boldColor={colors.primaryBlue}
        style={styles.headline}
      />
      {achievedData.length > 0 && (
        <CardRow>
          {achievedData.map((card) => (
            <GoalCard key={card.index} card={card} ground={images.icAssetMainResultAchievedBg} />
          ))}
        </CardRow>
      )}
      <NotchedSeparateView />
      {unAchievedData.length > 0 ? (
        <CardRow>
          {unAchievedData.map((card) => (
            <KQTouchableOpacity
              key={card.index}
              aria-selected={card.index === selectedIndex}
              wait={200}
              onPress={() => onPressCarouselItem(card)}
            >
              <GoalCard
                card={card}
                ground={
                  card.index === selectedIndex
                    ? images.icAssetMainResultOptimizedSelectedBg
                    : images.icAssetMainResultOptimizedBg
                }
              />
            </KQTouchableOpacity>
          ))}
        </CardRow>
      ) : (
        <Praise {...(shelfCode === ProductShelfCode.JTJR_ZQSY ? returnsPraise : steadyPraise)} />
      )}
    </View>
  )
}

function CardRow({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.rowContent}
    >
      {children}
    </ScrollView>
  )
}

function GoalCard({ card, ground }: { card: DiagnosisGoalCard; ground: ImageSourcePropType }) {
  return (
    <View style={styles.card}>
      <Image source={ground} style={styles.ground} />
      <Text style={styles.title}>{card.title}</Text>
      <Text style={styles.subTitle}>{card.subTitle}</Text>
    </View>
  )
}

const steadyPraise = {
  title: '稳健增值类账户资产分布合理，稳定性较好！',
  texts: [
    '稳健增值类资产以控制风险为主，并在此基础上实现稳健增值。从资产配置上，适合以短债和固收类作为主要持仓，货币类虽稳定但收益较低，固收+和其他类可适当配置。',
    '当前，稳健增值类账户中，资产分布较为合理，能发挥压舱石的作用。',
  ],
}
const returnsPraise = {
  title: '追求收益类账户资产分布合理，收益表现超过比较基准！',
  texts: [
    '追求收益类资产可以博取高收益，但也需控制风险，以免由于亏损较大产生焦虑。从资产配置上，适合以核心类作为主要持仓，卫星类涨跌幅度较大，多元类投向复杂，可适当配置。',
    '当前，追求收益类账户中，资产分布较为合理，风险控制能力较强。',
  ],
}

function Praise({ title, texts }: typeof steadyPraise) {
  return (
    <View style={styles.praise}>
      <Text style={styles.praiseTitle}>{title}</Text>
      {texts.map((text) => (
        <Text key={text} style={styles.praiseText}>
          {text}
        </Text>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  headline: { marginHorizontal: 16, marginBottom: 14, fontSize: 14, color: colors.title },
  row: { marginBottom: 14 },
  rowContent: { columnGap: 10, paddingHorizontal: 16 },
  // The card is 90 high. When it is chosen, its background has a tip below that points to the advice.
  card: { width: 140, height: 98, paddingHorizontal: 14, paddingBottom: 8, justifyContent: 'center', rowGap: 4 },
  ground: { position: 'absolute', top: 0, left: 0 },
  title: { fontSize: 14, fontWeight: fontWeights.Semibold, color: '#60718D' },
  subTitle: { fontSize: 12, lineHeight: 18, color: colors.subtitle },
  praise: { paddingHorizontal: 16, rowGap: 10 },
  praiseTitle: { fontSize: 15, lineHeight: 24, fontWeight: fontWeights.Semibold, color: '#3370DA' },
  praiseText: { fontSize: 14, lineHeight: 20, color: colors.title },
})
