/*
 * Lays out the conditions of the next rating as a card of rows: the target grade, the stock, the
 * number of friends and the fund certificate. The figures come from starDetail, and the helpers of
 * starGrade and starProgressTexts turn them into texts and bar widths. The two stock rows lead to
 * the rating data screen, whereas the certificate row has a button of its own that goes through
 * the certificates query. Row places a label opposite its content, and Condition draws an amount
 * above its bar.
 */
import { useNavigation } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { act } from '@/core/act'
import type { Navigation } from '@/core/navigation'
import { useQueryCredentialsTree } from '@/core/requests/certificates'
import type { StarDetail } from '@/core/requests/starAdvisor'
import { useLogin } from '@/core/store/hooks'
import { colors, dimensions, fontWeights, gradients, images } from '@/res'
import { pushToWebWithPathAndParams } from '@/web/fixedPages'
import { pushToStarRatingDataScreen } from '../ratingData/starRatingDataRoute'
import { certify } from './fundCertificate'
import { getStarWealthName, isKeepingGrade, progressPercent } from './starGrade'
import { progressMessage, reachedOfTarget } from './starProgressTexts'
import { TitleView } from './TitleView'

/** The conditions of the next rating, and the advisor's progress. */
export function StarProgressCard({ starDetail }: { starDetail: StarDetail }) {
  const navigation = useNavigation<Navigation>()
  const { userId } = useLogin()
  // Loaded along with the card, so that a tap can usually go straight to certify. Otherwise the
  // tap refetches under a loading message: throwOnError makes a failure reject, so act learns of
  // it, and cancelRefetch: false joins a request that is already running instead of starting
  // another.
  const certificates = useQueryCredentialsTree(userId)
  // currentStar is used for navigation and nextStar for display. The progress values are read from
  // starDetail where they are converted.
  const { currentStar, nextStar, stockScale, stockScaleTarget, stockCustomerNum, stockCustomerNumTarget } = starDetail
  // If the certificates could not be loaded with the screen, they are loaded now.
  const getCertified = () =>
    certificates.data
      ? certify(navigation, certificates.data)
      : act(
          '加载中..',
          null,
          () => certificates.refetch({ throwOnError: true, cancelRefetch: false }),
          ({ data }) => data && certify(navigation, data),
        )
  // Passes the current grade on because the chart there depends on it: for '1' it draws a target
  // of 0 instead of the one from the server.
  const openFigures = () => pushToStarRatingDataScreen(navigation, { currentStar })
  // The target row shows nextStar in both cases, and isKeepingGrade changes just its label. The
  // certificate flag is a string, so it is compared with '1'; any other value offers the button.
  return (
    <View style={styles.section}>
      <TitleView text="评星进度" />
      <View style={styles.card}>
        <Text style={styles.message}>{progressMessage(starDetail)}</Text>
        <Row label={isKeepingGrade(starDetail) ? '保星目标' : '升星目标'}>
          <Text style={styles.value}>{getStarWealthName(nextStar)}</Text>
        </Row>
        <Row label="存量规模（万）" onPress={openFigures}>
          <Condition
            text={reachedOfTarget(stockScale, stockScaleTarget)}
            progress={progressPercent(starDetail.stockScaleProgress)}
          />
        </Row>
        <Row label="存量好友数" onPress={openFigures}>
          <Condition
            text={reachedOfTarget(stockCustomerNum, stockCustomerNumTarget)}
            progress={progressPercent(starDetail.stockCustomerNumProgress)}
          />
        </Row>
        <Row label="基金从业资格">
          {starDetail.fundQualificationCertificate === '1' ? (
            <View style={styles.certificate}>
              <Image source={images.icCfgwFundGet} style={styles.certificateIcon} />
              <Text style={styles.value}>已获得</Text>
            </View>
          ) : (
            <KQTouchableOpacity hitSlop={dimensions.hitSlop} onPress={getCertified}>
              <LinearGradient
                colors={[gradients.primary[1], gradients.primary[0]]}
                start={{ x: 0, y: 0 }}
                end={{ x: 1, y: 0 }}
                style={styles.certify}
              >
                <Text style={styles.certifyText}>去认证</Text>
              </LinearGradient>
            </KQTouchableOpacity>
          )}
        </Row>
        <KQTouchableOpacity
          activeOpacity={0.6}
          style={styles.footer}
          onPress={() => pushToWebWithPathAndParams(navigation, { pathAndParams: '/star/rating', title: '评星说明' })}
        >
          <Text style={styles.footerText}>评星说明</Text>
        </KQTouchableOpacity>
      </View>
    </View>
  )
}

/**
 * onPress is left out for rows that lead nowhere and for the certificate row, whose button handles
 * its own tap.
 */
type RowProps = { label: string; onPress?: () => void; children: ReactNode }

/**
 * space-between pushes the label and the content to opposite edges, which works as long as a row
 * has a single child; several have to be wrapped in one view, as the certificate's icon and text
 * are.
 */
const Row = ({ label, onPress, children }: RowProps) => (
  <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={onPress}>
    <Text style={styles.label}>{label}</Text>
    {children}
  </KQTouchableOpacity>
)

/**
 * Meant for rows with an onPress, as it draws the arrow that promises another screen. progress is
 * used directly as the bar's width, for example "45%". The cast merely satisfies the type and
 * checks nothing, and the track doesn't clip, so the value has to arrive as a percentage of at
 * most 100.
 */
const Condition = ({ text, progress }: { text: string; progress: string }) => (
  <View style={styles.condition}>
    <View style={styles.figures}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
        {text}
      </Text>
      <Image source={images.icArrowRightGray} style={styles.arrow} />
    </View>
    <View style={styles.track}>
      <LinearGradient
        colors={BAR}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[styles.bar, { width: progress as `${number}%` }]}
      />
    </View>
  </View>
)

/**
 * Condition is defined above this but reads it while rendering, when the module has finished
 * loading.
 */
const BAR = ['#F6CE92', '#D49F4E'] as const
const LINE = '#F2F2F2'

/**
 * The card clips its content, because the message's coloured band would otherwise cover the round
 * corners at the top. A condition takes at least 32% of its row, so a short amount such as a
 * single digit still gets a bar of readable length.
 */
const styles = StyleSheet.create({
  section: { marginTop: 40, marginHorizontal: dimensions.h },
  card: { marginTop: 14, borderRadius: 8, backgroundColor: colors.white, overflow: 'hidden' },
  message: {
    height: 30,
    paddingHorizontal: 8,
    backgroundColor: '#FFFAEF',
    fontSize: 12,
    lineHeight: 30,
    color: colors.primary,
    textAlign: 'center',
  },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingVertical: 14,
    paddingHorizontal: 18,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: LINE,
  },
  label: { fontSize: 14, color: colors.contentLight },
  value: { fontSize: 14, color: colors.title, fontVariant: ['tabular-nums'] },
  condition: { minWidth: '32%' },
  figures: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' },
  arrow: { width: 5, height: 9, marginLeft: 5 },
  track: { height: 4, marginTop: 10, borderRadius: 2, backgroundColor: colors.grey200 },
  bar: { position: 'absolute', top: 0, right: 0, height: 4, borderRadius: 2 },
  certificate: { flexDirection: 'row', alignItems: 'center' },
  certificateIcon: { width: 13, height: 16, marginRight: 5 },
  certify: { width: 67, height: 24, justifyContent: 'center', alignItems: 'center', borderRadius: 12 },
  certifyText: { fontSize: 14, fontWeight: fontWeights.Medium, color: colors.white },
  footer: { height: 44, justifyContent: 'center', alignItems: 'center' },
  footerText: { fontSize: 14, color: colors.primary },
})
