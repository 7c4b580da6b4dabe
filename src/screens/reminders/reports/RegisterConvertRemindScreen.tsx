/*
 * Supplies RemindReport with its request, a count, one block of cards and a footer that links to a
 * guide page. The reply's list runs through blocks, which turns each row into a card named by the
 * formatted phone number. Pressing a card opens that customer, and pressing the banner opens the
 * web page.
 */
import { StyleSheet, View } from 'react-native'
import type { ScreenProps } from '@/core/navigation'
import { type RegisterConvert, requestRegisterConvert } from '@/core/requests/assistant'
import { useRootSelector } from '@/core/store/hooks'
import { formatMobilePhone } from '@/platform/formatters'
import { dimensions, images } from '@/res'
import { pushToCustomerDetailScreen } from '@/screens/customerDetail/detail/customerDetailRoute'
import { pushToWebScreen } from '@/web/webRoute'
import { MiravoAdvice } from '../MiravoAdvice'
import { RemindReport } from './RemindReport'
import { REGISTER_CONVERT_REMIND } from './remindReportRoutes'

const GUIDE = '走好理财第一站'

/** Friends who have registered lately and not bought anything yet. */
function RegisterConvertRemindScreen({ navigation }: ScreenProps) {
  // The host of the guide comes from the store, so the address follows the domain configured
  // there.
  const site = useRootSelector((state) => state.domains.zirivuDomain)
  const openGuide = () => pushToWebScreen(navigation, { uri: `${site}/wechat/#/article/onestation`, title: GUIDE })
  // The list may be absent. RemindReport calls this before its error state is applied, so the
  // optional chaining is needed to reach that state without throwing.
  const blocks = ({ list }: RegisterConvert) => [
    {
      text: '以下好友近7日新注册成为Tavric基金的好友，请及时跟进转化',
      cards: list?.map(({ phonenum, registTimeStr, beituijianUserid }) => ({
        name: formatMobilePhone(phonenum),
        left: `注册时间：${registTimeStr}`,
        onPress: () => pushToCustomerDetailScreen(navigation, { userId: beituijianUserid }),
      })),
    },
  ]
  return (
    <RemindReport
      title="注册好友转化"
      request={requestRegisterConvert}
      count={({ list }) => list?.length}
      blocks={blocks}
      footer={
        <View style={styles.advice}>
          <MiravoAdvice
            text="好友注册7天内(尤其是注册3天内)转化为绑卡用户的概率最高哦，建议分享以下链接促进好友绑卡。"
            banner={{ source: images.icRegisterRemindBanner, label: GUIDE, ...BANNER, onPress: openGuide }}
          />
        </View>
      }
    />
  )
}

export const STACK_CONFIG = { name: REGISTER_CONVERT_REMIND, component: RegisterConvertRemindScreen }

/**
 * The 32 matches the two side margins of 16 in styles.advice. On a screen 375 wide the banner is
 * 343 wide and about 113 high.
 */
const WIDTH = dimensions.sw - 32
/**
 * The component above reads this while rendering, by which time the module has been evaluated.
 * Code running at load time above this line could not use it.
 */
const BANNER = { width: WIDTH, height: WIDTH * 0.33 }

const styles = StyleSheet.create({ advice: { marginTop: 24, marginHorizontal: 16 } })
