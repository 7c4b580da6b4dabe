import { isEqual } from 'es-toolkit/predicate'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { PhotoActionSheet, type PhotoActionSheetHandle } from '@/components/dialogs/PhotoActionSheet'
import { typedInGroups } from '@/components/groupedText'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { QueryContainer } from '@/components/lists/QueryContainer'
import { Scaffold } from '@/components/Scaffold'
import { AppEvents, EventBus } from '@/core/appEvents'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { type PersonInfo, type PersonInfoUpdate, toChangedCard, usePersonInfo } from '@/core/requests/personalCard'
import { useRootSelector } from '@/core/store/hooks'
import { useForm } from '@/core/useForm'
import { formatMobilePhone, trimAllSpace } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { showAppDialog } from '@/platform/overlay'
import { colors, dimensions, fontWeights, images } from '@/res'
import { generateHeadAvatarImageSource } from '@/screens/mine/mine/headAvatar'
import { FieldRow } from '../parts/FieldRow'
import { ShownSwitch } from '../parts/ShownSwitch'
import { WideButtonBar } from '../parts/WideButtonBar'
import { EDIT_PERSONAL_CARD } from './editPersonalCardRoute'

function EditPersonalCardScreen({ navigation }: ScreenProps) {
  const [query, changeCard] = usePersonInfo()
  const { data: card, hasSaveFailed } = query
  return (
    <Scaffold titleBar={{ title: '编辑基本信息' }}>
      <QueryContainer result={query}>
        {card && <CardForm {...{ card, changeCard, hasSaveFailed }} onSaved={() => closeScreen(navigation)} />}
      </QueryContainer>
    </Scaffold>
  )
}

type CardFormProps = {
  card: PersonInfo
  changeCard: ReturnType<typeof usePersonInfo>[1]
  hasSaveFailed: boolean
  onSaved: () => void
}

function CardForm({ card, changeCard, hasSaveFailed, onSaved }: CardFormProps) {
  const { form: edits, setForm: setEdits, addPicture, send } = useForm<PersonInfoUpdate>({})
  const change = (part: PersonInfoUpdate) => setEdits((others) => ({ ...others, ...part }))
  const save = async (changes: PersonInfoUpdate) => {
    // An avatar that only WeChat knows is saved with the first change.
    await changeCard((now) => now && toChangedCard(now, { headPic: storedForm(now).headPic, ...changes }))
    nativeToast('个人名片信息更新成功')
    EventBus.emit(AppEvents.OnEditPersonalInfo)
  }
  const stored = storedForm(card)
  const form = { ...stored, ...edits }
  const phone = formatMobilePhone(form.phoneNum)
  return (
    <>
      <ScrollView automaticallyAdjustKeyboardInsets contentContainerStyle={styles.content}>
        <Avatar
          path={form.headPic}
          onChosen={(file) =>
            addPicture('avatar', file, ({ url }) => (others) => ({ ...others, headPic: url }))
          }
        />
        <Text style={styles.realName}>{`实名：${card.USER_CNAME}`}</Text>
        <FieldRow
          label="展业昵称"
          placeholder="请输入展业昵称"
          hint={
            <KQTouchableOpacity
              accessibilityLabel="展业昵称说明"
              hitSlop={dimensions.hitSlop}
              onPress={explainNickname}
            >
              <Image source={images.icPersonINew} style={styles.hint} />
            </KQTouchableOpacity>
          }
          value={form.nickName}
          maxLength={8}
          onChangeText={(nickName) => change({ nickName })}
        />
        <FieldRow
          label="职位"
          placeholder="请输入职位"
          value={form.position}
          maxLength={11}
          onChangeText={(position) => change({ position })}
        />
        <FieldRow
          label="手机号"
          placeholder="请输入手机号"
          value={phone}
          maxLength={13}
          keyboardType="phone-pad"
          onChangeText={(text) => change({ phoneNum: typedInGroups(phone, text).replace(/\D/g, '').slice(0, 11) })}
        />
        <View style={styles.band} />
        <View style={styles.heading}>
          <Text accessibilityRole="header" style={styles.title}>
            展业规模
          </Text>
          <ShownSwitch label="展业规模" flag={form.scaleHide} onChange={(scaleHide) => change({ scaleHide })} />
        </View>
        <FieldRow
          label="服务好友数(人)"
          placeholder="请输入服务好友数"
          value={form.customerNum}
          maxLength={100}
          keyboardType="phone-pad"
          onChangeText={(customerNum) => change({ customerNum })}
        />
        <FieldRow
          label="资产管理总额(万元)"
          placeholder="请输入资产管理总额"
          value={form.manageTotal}
          keyboardType="phone-pad"
          onChangeText={(manageTotal) => change({ manageTotal })}
        />
      </ScrollView>
      <WideButtonBar
        text="保存"
        disable={!hasSaveFailed && isEqual(form, stored)}
        onPress={() => send('更新中..', save, onSaved)}
      />
    </>
  )
}

const storedForm = (card: PersonInfo) => ({
  headPic: card.HEAD_PIC || card.headimgurl,
  nickName: card.NICK_NAME,
  position: card.POSITION,
  phoneNum: trimAllSpace(card.PHONE_NUM),
  scaleHide: card.SCALE_HIDE,
  customerNum: card.CUSTOMER_NUM,
  manageTotal: card.MANAGE_TOTAL,
})

function explainNickname() {
  showAppDialog({
    message: '修改后，此昵称将会出现在所有分享的展业素材当中，如早报、个人名片、分享助手等。',
    isAlert: true,
    alertOptions: { alertButtonText: '我知道了', onAlertPress() {} },
  })
}

function Avatar({ path, onChosen }: { path: string; onChosen: (file: string) => void }) {
  const domain = useRootSelector((state) => state.domains.ovlDomain)
  const sheet = useRef<PhotoActionSheetHandle>(null)
  const choose = () =>
    sheet.current?.show({
      title: '上传头像',
      options: { width: 156, height: 156, cropping: true },
      onPhotoSlected: onChosen,
    })
  return (
    <KQTouchableOpacity activeOpacity={0.8} accessibilityLabel="上传头像" style={styles.avatar} onPress={choose}>
      <Image source={generateHeadAvatarImageSource(domain, { HEAD_PIC: path })} style={styles.picture} />
      <Image source={images.icPersnalCamera} style={styles.camera} />
      <PhotoActionSheet ref={sheet} />
    </KQTouchableOpacity>
  )
}

const AVATAR = 94

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  avatar: { alignSelf: 'center', marginTop: 24 },
  picture: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2, backgroundColor: colors.background },
  camera: { position: 'absolute', right: 0, bottom: 0, width: 26, height: 26 },
  realName: { marginTop: 12, marginBottom: 20, fontSize: 14, textAlign: 'center', color: colors.contentLight },
  hint: { width: 16, height: 16, marginLeft: 4 },
  band: { height: 8, backgroundColor: colors.background },
  heading: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    height: 56,
    paddingHorizontal: dimensions.h2,
  },
  title: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
})

export const STACK_CONFIG = { name: EDIT_PERSONAL_CARD, component: EditPersonalCardScreen }
