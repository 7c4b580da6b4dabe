import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text, TextInput } from '@/components/basics'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { KQButton } from '@/components/KQButton'
import { KQImage } from '@/components/media/KQImage'
import { Scaffold } from '@/components/Scaffold'
import { ShadowView } from '@/components/ShadowView'
import type { ScreenProps } from '@/core/navigation'
import { useRootSelector } from '@/core/store/hooks'
import { colors, dimensions, fontWeights, images, stylez } from '@/res'
import { SEND_BIRTHDAY_WISH, type SendBirthdayWishParams } from './birthdayRemindRoute'
import { useBirthdayWish } from './useBirthdayWish'

const USUAL_WISH = '生日快乐，祝你能通过自己的努力成为自己喜欢的人，做自己喜欢的事~'
const MAX_LENGTH = 40

function SendBirthdayWishScreen({ route }: ScreenProps<SendBirthdayWishParams>) {
  const { time, name, headPic, userId } = route.params
  const { sentText, share } = useBirthdayWish(userId)
  const [typed, setText] = useState(USUAL_WISH)
  const text = sentText ?? typed
  const site = useRootSelector((state) => state.domains.zirivuDomain)
  const sheet = useRef<ShareModalHandle>(null)
  return (
    <Scaffold
      titleBar={{ title: '送祝福', bottomLine: true }}
      style={stylez.bgBackground}
      modals={<ShareModal ref={sheet} />}
    >
      <ScrollView style={stylez.flex1} automaticallyAdjustKeyboardInsets contentContainerStyle={styles.page}>
        <ShadowView style={styles.card}>
          <View style={styles.picture}>
            <Image source={images.bgBirthday} style={styles.ground} />
            <Text style={styles.time}>{time}</Text>
            <View style={styles.friend}>
              <KQImage path={headPic} style={styles.face} />
              <Image source={images.icBirthdayHat} resizeMode="contain" style={styles.hat} />
            </View>
          </View>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <View style={styles.wish}>
            <TextInput
              multiline
              value={text}
              editable={sentText === undefined}
              onChangeText={setText}
              maxLength={MAX_LENGTH}
              placeholder="说点什么。。。"
              placeholderTextColor={colors.placeholderGrey}
              style={styles.field}
            />
            <Text style={styles.length}>
              {text.length}/{MAX_LENGTH}
            </Text>
          </View>
        </ShadowView>
      </ScrollView>
      <KQButton
        gradient
        text="送祝福"
        size="none"
        style={styles.button}
        onPress={() => share(text, site, sheet.current)}
      />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: SEND_BIRTHDAY_WISH, component: SendBirthdayWishScreen }

const WIDTH = dimensions.sw - 40
const HEIGHT = WIDTH * 0.77
const FACE = 90

const styles = StyleSheet.create({
  page: { paddingTop: 26, paddingHorizontal: 20, paddingBottom: 32 },
  card: { borderRadius: 12, paddingBottom: 20 },
  picture: { width: WIDTH, height: HEIGHT },
  ground: {
    position: 'absolute',
    width: WIDTH,
    height: HEIGHT,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  time: {
    marginTop: '42%',
    fontSize: 22,
    fontWeight: fontWeights.Bold,
    textAlign: 'center',
    color: '#8A4B12',
  },
  friend: { position: 'absolute', bottom: -FACE / 2, alignSelf: 'center' },
  face: {
    width: FACE,
    height: FACE,
    borderRadius: FACE / 2,
    borderWidth: 4,
    borderColor: colors.white,
    backgroundColor: colors.white,
  },
  hat: { position: 'absolute', top: -30, right: 2, width: 40, height: 40, transform: [{ rotate: '20deg' }] },
  name: {
    marginTop: FACE / 2 + 12,
    marginHorizontal: 20,
    fontSize: 18,
    fontWeight: fontWeights.Bold,
    textAlign: 'center',
    color: colors.title,
  },
  wish: {
    height: 130,
    marginTop: 16,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.background,
  },
  field: { flex: 1, padding: 0, fontSize: 15, lineHeight: 22, textAlignVertical: 'top', color: colors.title },
  length: { fontSize: 12, textAlign: 'right', color: colors.subtitle },
  button: { marginHorizontal: 16, marginTop: 8, marginBottom: 16 + dimensions.insetsBottom, borderRadius: 24 },
})
