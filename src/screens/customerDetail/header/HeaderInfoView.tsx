import { useNavigation } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { LayoutAnimation, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQIcon } from '@/components/KQIcon'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQImage } from '@/components/media/KQImage'
import type { Navigation } from '@/core/navigation'
import type { CustomerInfo } from '@/core/requests/customerDetail'
import { formatDate } from '@/platform/dates'
import { formatMobilePhone } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'
import { friendTags, personalLine } from './friendTexts'
import { pushToLoginRecordScreen } from './loginRecordRoute'

type HeaderInfoViewProps = {
  customerInfo: CustomerInfo
  /** A friend without an account in the app never signed in anywhere. */
  isOfflineOnly: boolean
  onEdit: () => void
}

/** The friend's identity. The button at the lower edge unfolds the rest. */
export function HeaderInfoView({ customerInfo, isOfflineOnly, onEdit }: HeaderInfoViewProps) {
  const navigation = useNavigation<Navigation>()
  const [isOpen, setIsOpen] = useState(false)
  const { isVerified, userId, remark, registTime, loginTime } = customerInfo
  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    setIsOpen(!isOpen)
  }
  return (
    <View style={styles.block}>
      <LinearGradient colors={['#FFFDF8', '#FAF2E0']} style={[styles.card, isOfflineOnly && styles.cardWithoutButton]}>
        <Identity customerInfo={customerInfo} />
        <View style={styles.remarkRow}>
          <Text style={styles.remark}>{`备注：${remark || '暂无备注。'}`}</Text>
          <KQTouchableOpacity hitSlop={dimensions.hitSlop} onPress={onEdit}>
            <Text style={styles.edit}>编辑</Text>
          </KQTouchableOpacity>
        </View>
        {isOpen && (
          <View style={styles.fold}>
            <Divider style={styles.line} contentStyle={styles.lineContent} />
            {isVerified && <Text style={styles.personal}>{personalLine(customerInfo)}</Text>}
            <KQTouchableOpacity
              style={styles.dates}
              onPress={() => pushToLoginRecordScreen(navigation, { customerId: userId })}
            >
              <Text style={styles.registered}>{`注册时间：${formatDate(registTime)}`}</Text>
              <Text style={styles.date}>{`最近登录：${formatDate(loginTime)}`}</Text>
            </KQTouchableOpacity>
          </View>
        )}
      </LinearGradient>
      {!isOfflineOnly && (
        <KQIcon
          type={isOpen ? 'arrow-up' : 'arrow-down'}
          size={15}
          accessibilityLabel={isOpen ? '收起' : '展开'}
          style={styles.button}
          iconStyle={styles.arrow}
          onPress={toggle}
        />
      )}
    </View>
  )
}

function Identity({ customerInfo }: { customerInfo: CustomerInfo }) {
  const { headPic, isVerified, realName, phoneNum, levelNum } = customerInfo
  const phone = formatMobilePhone(phoneNum)
  return (
    <View style={styles.identity}>
      <KQImage path={headPic} style={styles.avatar} />
      <View style={styles.names}>
        <View style={styles.nameLine}>
          <Text numberOfLines={1} style={styles.name}>
            {isVerified ? realName : phone}
          </Text>
          {isVerified && levelNum !== 0 && (
            <LinearGradient colors={['#FF9A4D', '#F0512D']} start={LEFT} end={RIGHT} style={styles.level}>
              <Text style={styles.levelText}>{`VIP${levelNum}`}</Text>
            </LinearGradient>
          )}
        </View>
        {isVerified && <Text style={styles.phone}>{phone}</Text>}
        <View style={styles.tags}>
          {friendTags(customerInfo).map((tag, index) => (
            <Text key={index} numberOfLines={1} style={styles.tag}>
              {tag}
            </Text>
          ))}
        </View>
      </View>
    </View>
  )
}

const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }
const BUTTON = 50

const styles = StyleSheet.create({
  block: { paddingHorizontal: dimensions.h, paddingBottom: BUTTON / 2 },
  card: { padding: 16, paddingBottom: BUTTON / 2 + 5, borderRadius: 12 },
  cardWithoutButton: { paddingBottom: 16 },
  identity: { flexDirection: 'row', alignItems: 'center' },
  avatar: { width: 68, height: 68, borderRadius: 34 },
  names: { flex: 1, marginLeft: 14 },
  nameLine: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: 20, fontWeight: fontWeights.Bold, color: colors.title },
  level: { marginLeft: 8, paddingHorizontal: 8, borderRadius: 9 },
  levelText: { fontSize: 11, lineHeight: 18, fontWeight: fontWeights.Semibold, color: colors.white },
  phone: { marginTop: 4, fontSize: 14, color: colors.contentLight },
  tags: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, rowGap: 6, marginTop: 8 },
  tag: {
    maxWidth: '100%',
    paddingHorizontal: 8,
    borderWidth: dimensions.hair,
    borderColor: colors.primary,
    borderRadius: 10,
    fontSize: 12,
    lineHeight: 18,
    color: colors.primary,
  },
  remarkRow: { flexDirection: 'row', marginTop: 14 },
  remark: { flex: 1, marginRight: 8, fontSize: 13, lineHeight: 18, color: colors.contentLight },
  edit: { fontSize: 13, lineHeight: 18, color: colors.title },
  fold: { marginTop: 12 },
  line: { width: '100%' },
  lineContent: { width: '100%', borderTopColor: '#E8DDC4' },
  personal: { marginTop: 12, fontSize: 13, color: colors.contentLight },
  dates: { flexDirection: 'row', marginTop: 12, marginBottom: 4 },
  registered: { flex: 1, fontSize: 13, color: colors.contentLight },
  date: { fontSize: 13, color: colors.contentLight },
  button: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: BUTTON,
    height: BUTTON,
    borderRadius: BUTTON / 2,
    backgroundColor: colors.white,
  },
  arrow: { tintColor: colors.grey },
})
