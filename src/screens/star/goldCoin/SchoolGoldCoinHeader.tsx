import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQButton } from '@/components/KQButton'
import type { SchoolBindInfo } from '@/core/requests/schoolCoins'
import { colors, fontWeights, images } from '@/res'

type SchoolGoldCoinHeaderProps = { bindInfo: SchoolBindInfo; coinCount: number; onBindPress: () => void }

export function SchoolGoldCoinHeader({ bindInfo: { school }, coinCount, onBindPress }: SchoolGoldCoinHeaderProps) {
  return (
    <View style={styles.header}>
      <Divider size="middle" />
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.text}>
          Tavric商学账户：{school ? school.account : '未绑定'}
        </Text>
        <KQButton
          size="none"
          text={school ? '改绑' : '去绑定'}
          textStyle={styles.buttonText}
          style={styles.button}
          onPress={onBindPress}
        />
      </View>
      <Divider wingLeft={14} />
      {school && (
        <>
          <View style={styles.row}>
            <Text numberOfLines={1} style={styles.text}>
              Tavric商学昵称：{school.nickName}
            </Text>
          </View>
          <Divider wingLeft={14} />
        </>
      )}
      <View style={styles.row}>
        <Text style={styles.label}>累计{school ? '已' : '待'}领取金币：</Text>
        <Image source={images.icGoldCoin} style={styles.coin} />
        <Text style={styles.count}>{coinCount}</Text>
      </View>
      <Text style={styles.note}>
        {school
          ? '金币自领取后使用有效期1年，请尽快使用避免过期'
          : '绑定后自动领取至商学账户，金币自评星日起领取有效期1年，超过有效期将无法领取，请尽快绑定避免过期'}
      </Text>
      <Divider size="middle" />
      <Text style={styles.title}>金币记录</Text>
      <Divider />
    </View>
  )
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', height: 50, paddingHorizontal: 14 },
  text: { flex: 1, marginRight: 8, fontSize: 15, color: colors.title },
  label: { fontSize: 15, color: colors.title },
  button: { width: 67, height: 24, borderRadius: 12 },
  buttonText: { fontSize: 13 },
  coin: { width: 18, height: 18, marginRight: 4 },
  count: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title, fontVariant: ['tabular-nums'] },
  note: { marginTop: -4, marginBottom: 14, marginHorizontal: 14, fontSize: 12, lineHeight: 18, color: colors.warning },
  title: { padding: 14, fontSize: 16, fontWeight: fontWeights.Semibold, color: colors.title },
})
