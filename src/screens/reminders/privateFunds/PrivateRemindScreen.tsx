/*
 * Shows a single reminder, which it loads by the code and id from the route. The code decides the
 * layout: kinds with texts of their own get a heading and a list of lines, and the others are
 * shown as a redemption. Below that, some kinds add a tip or a link to the product's disclosures.
 * The texts themselves are built elsewhere, so a new kind usually starts there and not in this
 * screen.
 */
import { StyleSheet } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { type PrivateRemindDetail, requestPriRemindAssistantDetail } from '@/core/requests/reminders'
import { useLoad } from '@/core/useLoad'
import { colors, dimensions, fontWeights, images } from '@/res'
import { pushToInformationDisclosureScreen } from '@/screens/holdings/informationDisclosure/informationDisclosureRoute'
import { PRIVATE_REMIND_ASSISTANT_DETAIL, type PrivateRemindParams } from './privateFundRoutes'
import { type RemindLine, remindLines } from './privateRemindTexts'
import { RedeemView } from './RedeemView'

/** One reminder about a friend's private fund. */
function PrivateRemindScreen({ navigation, route }: ScreenProps<PrivateRemindParams>) {
  // Both are required: the id selects the reminder, and the code goes into the request as
  // `busCode` and steers the layout below.
  const { code, remindId } = route.params
  const { type, data, load } = useLoad(() => requestPriRemindAssistantDetail({ busCode: code, remindId }))
  // Without data this is falsy too, so the choice between the two layouts below is made only once
  // `data` is there. From then on, null means that the code has no headed texts.
  const lines = data && remindLines(code, data)
  // Set only for a dividend notice whose holding names a product. For other codes, before the data
  // is there, or with an empty id, it is falsy and the link is left out.
  const productId = code === 'WD_DIVIDEND_NOTICE' && data?.holding.productId
  // A load that ended without a detail is shown as empty. The test by prefix gives the tip to both
  // maturity codes, WD_PRODUCT_MATURITY and WD_PRODUCT_MATURITY_NOTICE.
  return (
    <Scaffold useScrollViewAsBody titleBar={{ title: '提醒详情', bottomLine: true }} scrollView={SCROLL}>
      <StatefulContainer type={type === 'content' && !data ? 'empty' : type} onErrorPress={load}>
        {data && (lines ? <HeadedView detail={data} lines={lines} /> : <RedeemView code={code} detail={data} />)}
        {code.startsWith('WD_PRODUCT_MATURITY') && (
          <Text style={styles.tip}>提示：实际清算金额和清算时间请以清算报告和到账金额为准。</Text>
        )}
        {productId && (
          <KQTouchableOpacity
            activeOpacity={0.6}
            style={styles.disclosure}
            onPress={() => pushToInformationDisclosureScreen(navigation, { productId })}
          >
            <Text style={styles.disclosureText}>产品信息披露</Text>
            <Image source={images.icArrowRight} tintColor={colors.subtitle} style={styles.arrow} />
          </KQTouchableOpacity>
        )}
      </StatefulContainer>
    </Scaffold>
  )
}

/**
 * The labels are the keys, so they must differ within one reminder. The value is nested in the
 * label's text, which lets both wrap as one paragraph; a line without a value shows its label
 * alone. An empty title or time becomes "--".
 */
function HeadedView({ detail, lines }: { detail: PrivateRemindDetail; lines: RemindLine[] }) {
  return (
    <>
      <Text style={styles.title}>{detail.siMuCunXuTitle || '--'}</Text>
      <Text style={styles.time}>{detail.pushTime || '--'}</Text>
      {lines.map(({ label, value }) => (
        <Text key={label} style={styles.line}>
          {label}
          <Text style={styles.value}>{value}</Text>
        </Text>
      ))}
    </>
  )
}

export const STACK_CONFIG = { name: PRIVATE_REMIND_ASSISTANT_DETAIL, component: PrivateRemindScreen }

/**
 * `flexGrow` lets the page fill the screen when the content is short, so the container has the
 * full height for its other states.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 16, paddingBottom: 32 },
  title: { marginTop: 8, fontSize: 18, fontWeight: fontWeights.Bold, textAlign: 'center', color: colors.title },
  time: { marginTop: 8, marginBottom: 20, fontSize: 12, textAlign: 'center', color: colors.subtitle },
  line: { marginBottom: 10, fontSize: 15, lineHeight: 22, color: colors.content },
  value: { color: colors.title },
  tip: { marginTop: 14, fontSize: 12, lineHeight: 18, color: colors.subtitle },
  disclosure: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    marginTop: 16,
    paddingHorizontal: 16,
    borderRadius: dimensions.modalRadius,
    backgroundColor: colors.background,
  },
  disclosureText: { fontSize: 15, color: colors.title },
  arrow: { width: 14, height: 14 },
})

/**
 * Must come after `styles`, which is read right here.
 */
const SCROLL = { contentContainerStyle: styles.page }
