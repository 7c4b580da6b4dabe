/*
 * Loads one private fund and stacks its sections in a scrolling page with a share button below.
 * Two sources feed it: loadProduct gathers everything about the product in one go, and a separate
 * query fetches net values for the period chosen in the chart. The screen owns that period, the
 * file domain and the refs of four modals, and passes them to the sections, so a section opens a
 * dialog or a preview through the screen rather than mounting its own.
 */
import { Fragment, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollView } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { KQButton } from '@/components/KQButton'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { FilePreviewer, type FilePreviewerHandle } from '@/components/media/FilePreviewer'
import { SafeAreaBottom } from '@/components/SafeAreaBottom'
import { Scaffold } from '@/components/Scaffold'
import { act } from '@/core/act'
import type { ScreenProps } from '@/core/navigation'
import {
  type PrivateProductFile,
  requestPrivateCommonProblem,
  requestPrivateProductById,
  requestPrivateProductDetail,
  sendProductLibraryEmail,
} from '@/core/requests/privateProducts'
import { useLoad } from '@/core/useLoad'
import { nativeToast } from '@/platform/host'
import { escapeUrlValue } from '@/platform/urls'
import { colors } from '@/res'
import { NetvalueChart } from '@/screens/fundDetail/charts/NetvalueChart'
import { shareFundPage } from '../shareFundPage'
import { BasicMaterialView } from './BasicMaterialView'
import { EmailInputDialog, type EmailInputDialogHandle } from './EmailInputDialog'
import { documentAddress, useFileDomain } from './fundSiteFiles'
import { HistoryTabView } from './HistoryTabView'
import { InfoTabView } from './InfoTabView'
import { PrivateHtmlView } from './PrivateHtmlView'
import { ProductCollectView } from './ProductCollectView'
import { ProductDetailView } from './ProductDetailView'
import { PromotionalMaterialView } from './PromotionalMaterialView'
import {
  PRIVATE_APPOINT_PRODUCT_DETAIL,
  type PrivateAppointProductDetailParams,
} from './privateAppointProductDetailRoute'
import { pushToPrivateHistoryIncomeScreen, pushToPrivateHistoryNetvalueScreen } from './privateHistoryRoutes'
import { generateProductThemes, generateRateList } from './privateProductRules'
import { RiskTargetView } from './RiskTargetView'
import { TitleView } from './TitleView'
import { TradeNoticeTabView } from './TradeNoticeTabView'
import { useQueryHistoryPerformance, wholeHistory } from './useQueryHistoryPerformance'

const FRESH = 30_000

/** One private fund in full. */
function PrivateAppointProductDetailScreen({ navigation, route }: ScreenProps<PrivateAppointProductDetailParams>) {
  const { productId } = route.params
  // The StatefulContainer below follows this load alone. The net values have their own query,
  // whose state is shown inside HistoryTabView, so a failure there leaves the rest of the page
  // standing.
  const { type, data, load } = useLoad(() => loadProduct(productId))
  // Held here because the chart sets it while two others read it: the net value query and the
  // screen with the full history, which is opened with the same index.
  const [tabIndex, setTabIndex] = useState(0)
  // A new tab index changes what wholeHistory returns and with it the query, so the net value
  // preview follows the chart.
  const netValues = useQueryHistoryPerformance({ productId, ...wholeHistory(tabIndex) }, FRESH)
  // One press on the error view retries both sources, but the net values only if they failed too;
  // a query that succeeded or is still running is left alone.
  const loadAgain = () => {
    void load()
    if (netValues.isError) void netValues.refetch()
  }
  // Shared by the emailed links and the material list, so both build document addresses from the
  // same domain.
  const fileDomain = useFileDomain()
  // These handles are filled by the modals mounted in the Scaffold's modals slot. They are null
  // until then, hence the optional calls wherever they are used.
  const dialog = useRef<DialogModalHandle>(null)
  const emailDialog = useRef<EmailInputDialogHandle>(null)
  const fileViewer = useRef<FilePreviewerHandle>(null)
  const shareSheet = useRef<ShareModalHandle>(null)

  // The dialog closes before the request starts. The success toast waits for the request, so a
  // rejected one skips it. The mail carries the full address, built from the file's uri and the
  // domain.
  const send = (toUser: string, { fileName, uri }: PrivateProductFile) => {
    emailDialog.current?.dismiss()
    const mail = async () => {
      await sendProductLibraryEmail({ toUser, fileName, fullUri: documentAddress(uri, fileDomain) })
      nativeToast('发送成功')
    }
    act('加载中...', { toUser, uri }, mail)
  }
  // The id becomes a value in a query string and is escaped for that: a raw `&` inside it would
  // end the parameter early.
  const share = () =>
    shareFundPage(shareSheet.current, {
      path: `/private/detail?productId=${escapeUrlValue(String(productId))}`,
      title: '为您推荐一款优质私募产品',
      description: 'Tavric基金为您带来了一款优质私募产品',
    })
  // The themes are split between two places: the first goes into InfoTabView as a tab, the rest
  // follow as titled blocks. With three themes, one is in the tab and two are below; with none,
  // InfoTabView gets undefined and the loop renders nothing. Titles are the keys, so they must
  // differ. The chart sits inside the `data &&` branch, so it mounts only once the product has
  // arrived, and tabIndex stays 0 until then.
  return (
    <Scaffold
      titleBar={{ title: '产品详情', bottomLine: true }}
      modals={
        <>
          <EmailInputDialog ref={emailDialog} onSendPress={send} />
          <DialogModal ref={dialog} />
          <ShareModal ref={shareSheet} />
          <FilePreviewer ref={fileViewer} />
        </>
      }
    >
      <StatefulContainer type={type} onErrorPress={loadAgain}>
        {data && (
          <>
            <ScrollView style={styles.page}>
              <ProductDetailView product={data.product} productDetail={data.detail} />
              <ProductCollectView productDetail={data.detail} dialogModalRef={dialog} />
              <NetvalueChart productId={productId} onTabIndexChange={setTabIndex} />
              <HistoryTabView
                rateList={data.rateList}
                navList={netValues}
                onMoreIncome={() => pushToPrivateHistoryIncomeScreen(navigation, { rateList: data.rateList })}
                onMoreValue={() => pushToPrivateHistoryNetvalueScreen(navigation, { productId, tabIndex })}
              />
              <RiskTargetView productDetail={data.detail} />
              <InfoTabView theme={data.themes[0]} problems={data.problems} />
              {data.themes.slice(1).map(({ title, introduce }) => (
                <Fragment key={title}>
                  <TitleView title={title} />
                  <View style={styles.theme}>
                    <PrivateHtmlView html={introduce} />
                  </View>
                  <Divider size="large" />
                </Fragment>
              ))}
              <BasicMaterialView productDetail={data.detail} />
              <TradeNoticeTabView detail={data.detail} />
              <PromotionalMaterialView
                fileList={data.detail.fileList}
                zirivuDomain={fileDomain}
                fileViewerRef={fileViewer}
                onEmailPress={(producFile) => emailDialog.current?.show({ producFile })}
              />
              {data.detail.riskTips !== '' && (
                <PrivateHtmlView html={data.detail.riskTips} contentColor={colors.content} contentFontSize={12} />
              )}
            </ScrollView>
            <SafeAreaBottom>
              <KQButton size="screen-width" text="马上分享" style={styles.share} onPress={share} />
            </SafeAreaBottom>
          </>
        )}
      </StatefulContainer>
    </Scaffold>
  )
}

/**
 * Detail and product don't depend on each other and are requested together. The common questions
 * need the recordNumber from the detail, so they must wait for it. If one of the three requests
 * fails, the whole load rejects and no partial page is shown.
 */
async function loadProduct(productId: string) {
  const [detail, product] = await Promise.all([
    requestPrivateProductDetail({ productId }),
    requestPrivateProductById({ productId }),
  ])
  const problems = await requestPrivateCommonProblem({ recordNumber: detail.recordNumber })
  // The rates and themes are derived once per load, so the preview and the full list of returns
  // work from the same rateList.
  return { detail, product, problems, rateList: generateRateList(detail), themes: generateProductThemes(detail) }
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.background },
  theme: { backgroundColor: colors.white },
  share: { borderRadius: 0 },
})

/**
 * The component itself isn't exported; this pair of route name and component is how the navigator
 * gets at it.
 */
export const STACK_CONFIG = { name: PRIVATE_APPOINT_PRODUCT_DETAIL, component: PrivateAppointProductDetailScreen }
