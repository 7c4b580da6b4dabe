import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { SocialInfo } from '@/core/requests/personalCard'
import { colors, images } from '@/res'

const accounts: { name: string; icon: ImageSourcePropType; field: keyof SocialInfo }[] = [
  { name: '微信号', icon: images.icPersonWechat, field: 'wechatId' },
  { name: '视频号', icon: images.icPersonVideo, field: 'videoId' },
  { name: '公众号', icon: images.icPersonWechatPublic, field: 'publicId' },
  { name: '抖音号', icon: images.icPersonTito, field: 'tiktokId' },
]

type SocialInfoViewProps = {
  data?: SocialInfo
  onWeChatPress: (wechatId: string) => void
  style?: StyleProp<ViewStyle>
}

/** The advisor's accounts in social networks. */
export const SocialInfoView = ({ data, onWeChatPress, style }: SocialInfoViewProps) => (
  <View style={style}>
    <Text style={styles.tip}>可以通过以下方式更多的了解我</Text>
    <View style={styles.tiles}>
      {accounts.map(({ name, icon, field }) => {
        const value = data?.[field]
        if (!value) return null
        const isWeChat = field === 'wechatId'
        return (
          <KQTouchableOpacity
            key={field}
            activeOpacity={0.6}
            style={styles.tile}
            onPress={isWeChat ? () => onWeChatPress(value) : undefined}
          >
            <View style={styles.line}>
              <Image source={icon} style={styles.icon} />
              <Text style={styles.name}>{name}</Text>
              {isWeChat && <Image source={images.icPersonQrcode} style={styles.code} />}
            </View>
            <Text numberOfLines={1} style={styles.value}>
              {value}
            </Text>
          </KQTouchableOpacity>
        )
      })}
    </View>
  </View>
)

const styles = StyleSheet.create({
  tip: { fontSize: 13, color: colors.subtitle },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8, marginTop: 12 },
  tile: { width: '49%', padding: 12, gap: 8, borderRadius: 8, backgroundColor: '#F8F8F8' },
  line: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 20, height: 20 },
  name: { flex: 1, marginLeft: 6, fontSize: 13, color: colors.contentLight },
  code: { width: 16, height: 16 },
  value: { fontSize: 15, color: colors.title },
})
