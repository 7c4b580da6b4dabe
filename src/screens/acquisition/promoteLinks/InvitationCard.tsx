/*
 * Draws the invitation itself: the platform's figures, a QR code that leads to the registration
 * page, and a line with the advisor's days. It keeps no state; the screen that also saves it as a
 * picture decides whether the days are visible and whether their button is there.
 */
import { StyleSheet, View } from 'react-native'
import QRCode from 'react-native-qrcode-svg'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { ShopLoginInfo } from '@/core/requests/promotions'
import { useRootSelector } from '@/core/store/hooks'
import { concatUrlParams, escapeUrlValue } from '@/platform/urls'
import { colors, fontWeights, images } from '@/res'
import { getScaleAndRegisterUser } from './platformFigures'

type InvitationCardProps = {
  shop: ShopLoginInfo
  promoCode: string
  name: string
  /** Shows for how many days the advisor has been with the company. */
  showJoinDay: boolean
  /** Without it the button is left out. */
  onDaysPress?: () => void
}

export function InvitationCard({ shop, promoCode, name, showJoinDay, onDaysPress }: InvitationCardProps) {
  const site = useRootSelector((state) => state.domains.zirivuDomain)
  const { scale, users } = getScaleAndRegisterUser(shop)
  // The advisor's code is part of the route after `#` and is escaped here, as it is put into the
  // text directly. The name is added as a parameter of its own.
  const link = concatUrlParams({
    url: `${site}/wechat/#/promotionregisterstep1?promoCode=${escapeUrlValue(promoCode)}`,
    params: { shareName: name },
  })
  // Null days leave out the whole row, whereas 0 is still shown. Hidden days stay in the layout
  // with an opacity of 0, so the button doesn't move under the finger when it is touched
  // repeatedly. Without `onDaysPress` the row holds only the text, which is then centred by
  // itself.
  return (
    <View style={styles.card}>
      <Image source={images.bgInviteContent} style={styles.ground} />
      <Text style={styles.lead}>
        <Text style={styles.strong}>您的好友 </Text>邀请您注册Tavric基金
      </Text>
      <Text style={styles.figures}>
        平台累计资产配置规模{scale}亿{'\n'}服务好友超{users}万
      </Text>
      <Text style={styles.date}>{shop.tuijianDataDeadline && `数据截止时间：${shop.tuijianDataDeadline}`}</Text>
      <View style={styles.code}>
        <QRCode value={link} size={126} />
      </View>
      {shop.REGIST_DAYS !== null && (
        <View style={styles.days}>
          <Text style={[styles.daysText, !showJoinDay && styles.hidden]}>
            Tavric基金已陪伴TA<Text style={styles.strong}>{shop.REGIST_DAYS}</Text>天
          </Text>
          {onDaysPress && (
            <KQTouchableOpacity
              aria-label={showJoinDay ? '隐藏陪伴天数' : '显示陪伴天数'}
              hitSlop={30}
              onPress={onDaysPress}
            >
              <Image source={showJoinDay ? images.icQrcodeOpen : images.icQrcodeClose} style={styles.eye} />
            </KQTouchableOpacity>
          )}
        </View>
      )}
    </View>
  )
}

/**
 * The card has the fixed size of its background image. The screen adds the height of 392 into that
 * of the saved picture, so the two must change together. The white ground of the code is 126 + 2 *
 * 8 = 142 wide, which keeps a light edge around it for scanners.
 */
const styles = StyleSheet.create({
  card: { width: 278, height: 392, paddingTop: 28, alignItems: 'center' },
  ground: { position: 'absolute', top: 0, left: 0, width: 278, height: 392 },
  lead: { fontSize: 16, color: colors.title },
  strong: { fontWeight: fontWeights.Semibold },
  figures: {
    marginTop: 16,
    fontSize: 16,
    lineHeight: 25,
    fontWeight: fontWeights.Semibold,
    textAlign: 'center',
    color: colors.title,
  },
  date: { marginTop: 4, fontSize: 11, color: colors.subtitle },
  code: { marginTop: 16, padding: 8, borderRadius: 8, backgroundColor: colors.white },
  days: { position: 'absolute', bottom: 24, flexDirection: 'row', alignItems: 'center', gap: 4 },
  daysText: { fontSize: 13, color: colors.content },
  hidden: { opacity: 0 },
  eye: { width: 18, height: 17 },
})
