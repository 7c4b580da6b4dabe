/*
 * Lists the customers whose signature is outstanding and offers a page to share with them. useLoad
 * brings the list and the state that StatefulContainer shows, and its load is called again when
 * the error is pressed. Tapping a customer opens the customer's details. Tapping the button builds
 * the page's link from the domain in the store and hands it to the share sheet, which is mounted
 * through the scaffold's modals and reached through a ref.
 */
import { FlashList } from '@shopify/flash-list'
import { LinearGradient } from 'expo-linear-gradient'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { SafeAreaBottom } from '@/components/SafeAreaBottom'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestTouguNotSignDetail } from '@/core/requests/assistant'
import { useRootSelector } from '@/core/store/hooks'
import { useLoad } from '@/core/useLoad'
import { colors, fontWeights, gradients, images } from '@/res'
import { pushToCustomerDetailScreen } from '@/screens/customerDetail/detail/customerDetailRoute'
import { openShareSheet } from '@/web/shareWebpage'
import { ADVISOR_UNSIGN_REMINDER } from './advisorUnsignReminderRoute'

/** Friends who haven't signed the new agreement on investment advice. The page on which they sign can be shared. */
function AdvisorUnsignReminderScreen({ navigation }: ScreenProps) {
  const { type, data, load } = useLoad(requestTouguNotSignDetail)
  const domain = useRootSelector((state) => state.domains.zirivuDomain)
  // Empty until the modal has mounted, so it is read when the button is pressed and not while
  // rendering.
  const shareSheet = useRef<ShareModalHandle>(null)

  // Both addresses start with the domain from the store, so the picture and the page come from the
  // same host. The part after # is resolved within the web page and isn't sent to the server.
  const share = () => {
    const page = {
      title: '投顾服务',
      description: '跟我一起，开启您的财富之旅。',
      thumbImageUrl: `${domain}/wechat/static/fundlogo.png`,
      webpageUrl: `${domain}/wechat/#/service-update`,
    }
    openShareSheet(shareSheet.current, page, { reportTitle: null })
  }
  // The row keeps no state of its own here, which matters because FlashList reuses row views for
  // other customers. The index in the key tells repeated or missing ids apart. Hint and button
  // stand beside the list, not in it, so they stay in place while it scrolls. Without data the
  // list is empty and the time blank.
  return (
    <Scaffold titleBar={{ title: '提醒详情', bottomLine: true }} modals={<ShareModal ref={shareSheet} />}>
      <StatefulContainer type={type} onErrorPress={() => void load()}>
        <FlashList
          data={data?.clientList ?? []}
          keyExtractor={({ userId }, index) => `${userId}${index}`}
          renderItem={({ item: { userId, userName, notSignGroup } }) => (
            <KQTouchableOpacity
              activeOpacity={0.6}
              style={styles.friend}
              onPress={() => pushToCustomerDetailScreen(navigation, { userId })}
            >
              <Text numberOfLines={1} style={styles.name}>
                {userName}
              </Text>
              <Text style={styles.groups}>待签约组合：{notSignGroup}</Text>
              <Image source={images.icArrowRightGray} style={styles.arrow} />
            </KQTouchableOpacity>
          )}
          ItemSeparatorComponent={Gap}
          ListHeaderComponent={
            <>
              <Text accessibilityRole="header" style={styles.title}>
                投顾服务升级
              </Text>
              <Text style={styles.time}>{data?.pushTime}</Text>
              <Text style={styles.request}>
                以下客户暂未完成投顾服务升级，请联系客户进行沟通完成升级服务，以免影响定投计划和交易。
              </Text>
            </>
          }
          contentContainerStyle={styles.list}
        />
        <SafeAreaBottom>
          <Text style={styles.hint}>可点击下方按钮邀请未签约的客户完成投顾服务签约</Text>
          <KQTouchableOpacity activeOpacity={0.6} style={styles.button} onPress={share}>
            <LinearGradient
              colors={gradients.primary}
              start={{ x: -0.03, y: 1 }}
              end={{ x: 1.38, y: 0 }}
              style={styles.buttonGround}
            >
              <Text style={styles.buttonText}>分享链接</Text>
            </LinearGradient>
          </KQTouchableOpacity>
        </SafeAreaBottom>
      </StatefulContainer>
    </Scaffold>
  )
}

/**
 * The rows are separate grey boxes, so a gap parts them; it isn't drawn after the last one.
 */
const Gap = () => <View style={styles.gap} />

/**
 * In a row the name takes the free width and keeps at least 72, while the groups may shrink and
 * wrap onto more lines. The button hides its overflow so that the gradient follows the rounded
 * corners.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: 30 },
  title: { marginTop: 40, fontSize: 20, fontWeight: fontWeights.Semibold, color: colors.title, textAlign: 'center' },
  time: { marginTop: 6, marginBottom: 35, fontSize: 13, color: '#B3B3B3', textAlign: 'center' },
  request: { marginBottom: 20, paddingHorizontal: 20, fontSize: 14, lineHeight: 22, color: colors.content },
  friend: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 20,
    padding: 16,
    borderRadius: 6,
    backgroundColor: '#F8F8F8',
  },
  name: { flex: 1, minWidth: 72, fontSize: 16, fontWeight: fontWeights.Semibold, color: colors.title },
  groups: { flexShrink: 1, marginLeft: 12, fontSize: 14, lineHeight: 20, color: colors.contentLight },
  arrow: { width: 5, height: 10, marginLeft: 8 },
  gap: { height: 12 },
  hint: { marginTop: 12, fontSize: 12, color: colors.contentLight, textAlign: 'center' },
  button: { marginVertical: 12, marginHorizontal: 16, borderRadius: 2, overflow: 'hidden' },
  buttonGround: { height: 44, justifyContent: 'center', alignItems: 'center' },
  buttonText: { fontSize: 16, fontWeight: fontWeights.Semibold, color: colors.white },
})

export const STACK_CONFIG = { name: ADVISOR_UNSIGN_REMINDER, component: AdvisorUnsignReminderScreen }
