import { mapValues } from 'es-toolkit/object/mapValues'
import { isEqual } from 'es-toolkit/predicate'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { PhotoActionSheet, type PhotoActionSheetHandle } from '@/components/dialogs/PhotoActionSheet'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { QueryContainer } from '@/components/lists/QueryContainer'
import { KQImage } from '@/components/media/KQImage'
import { Scaffold } from '@/components/Scaffold'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { type SocialInfo, useSocialInfo } from '@/core/requests/personalCard'
import { useForm } from '@/core/useForm'
import { nativeToast } from '@/platform/host'
import { colors, dimensions, images } from '@/res'
import { FieldRow, fieldRowStyles } from '../parts/FieldRow'
import { ShownSwitch } from '../parts/ShownSwitch'
import { WideButtonBar } from '../parts/WideButtonBar'
import { EDIT_ACCOUNT_INFO } from './editAccountInfoRoute'

function EditAccountInfoScreen({ navigation }: ScreenProps) {
  const [query, changeInfo] = useSocialInfo()
  const { form: edits, setForm: setEdits, addPicture, send } = useForm<Partial<SocialInfo>>({})
  const change = (part: Partial<SocialInfo>) => setEdits((others) => ({ ...others, ...part }))
  const save = async (typed: Partial<SocialInfo>) => {
    await changeInfo((now) => ({ ...now, ...mapValues(typed, (text = '') => text.trim()) }))
    nativeToast('更新成功')
  }
  const { data: stored } = query
  if (!stored) {
    return (
      <Scaffold titleBar={{ title: '编辑个人社交信息' }}>
        <QueryContainer result={query} />
      </Scaffold>
    )
  }
  const form = { ...stored, ...edits }
  return (
    <Scaffold titleBar={{ title: '编辑个人社交信息' }}>
      <ScrollView contentContainerStyle={styles.content}>
        <FieldRow
          label="微信号"
          placeholder="请输入微信号"
          value={form.wechatId}
          maxLength={50}
          onChangeText={(wechatId) => change({ wechatId })}
        />
        <CodeRow
          path={form.wechatQrcodeServerAddress}
          onChosen={(file) =>
            addPicture('certificate', file, ({ url, TXPath }) => (others) => ({
              ...others,
              wechatQrcodeServerAddress: TXPath,
              wechatQrcodeLocalAddress: url,
            }))
          }
        />
        <FieldRow
          label="视频号"
          placeholder="请输入视频号"
          value={form.videoId}
          maxLength={11}
          onChangeText={(videoId) => change({ videoId })}
        />
        <FieldRow
          label="公众号"
          placeholder="请输入公众号"
          value={form.publicId}
          maxLength={50}
          onChangeText={(publicId) => change({ publicId })}
        />
        <FieldRow
          label="抖音号"
          placeholder="请输入抖音号"
          value={form.tiktokId}
          maxLength={50}
          onChangeText={(tiktokId) => change({ tiktokId })}
        />
        <View style={styles.band} />
        <View style={styles.shown}>
          <View style={styles.texts}>
            <Text style={fieldRowStyles.label}>社交信息是否显示</Text>
            <Text style={styles.tip}>打开后，分享的名片和文章都会显示此信息</Text>
          </View>
          <ShownSwitch
            label="社交信息是否显示"
            flag={form.socialHide}
            onChange={(socialHide) => change({ socialHide })}
          />
        </View>
      </ScrollView>
      <WideButtonBar
        text="保存"
        disable={!query.hasSaveFailed && isEqual(form, stored)}
        onPress={() => send('更新中..', save, () => closeScreen(navigation))}
      />
    </Scaffold>
  )
}

type CodeRowProps = { path: string; onChosen: (file: string) => void }

/** The picture with the advisor's WeChat QR code. */
function CodeRow({ path, onChosen }: CodeRowProps) {
  const sheet = useRef<PhotoActionSheetHandle>(null)
  const choose = () =>
    sheet.current?.show({
      title: '上传二维码',
      // In a smaller picture the code would be unreadable.
      options: { width: 600, height: 600, cropping: true },
      onPhotoSlected: onChosen,
    })
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={fieldRowStyles.row} onPress={choose}>
      <Text style={[fieldRowStyles.label, styles.texts]}>微信二维码</Text>
      {path ? (
        <KQImage path={path} style={styles.code} />
      ) : (
        <Image source={images.icPersonQrcode} style={styles.code} />
      )}
      <Image source={images.icArrowRight} tintColor={colors.subtitle} style={styles.arrow} />
      <PhotoActionSheet ref={sheet} />
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  code: { width: 16, height: 16 },
  arrow: { width: 18, height: 18, marginLeft: 4 },
  band: { height: 8, backgroundColor: colors.background },
  shown: { flexDirection: 'row', alignItems: 'center', minHeight: 76, paddingHorizontal: dimensions.h2 },
  texts: { flex: 1, gap: 4 },
  tip: { fontSize: 12, color: colors.subtitle },
})

export const STACK_CONFIG = { name: EDIT_ACCOUNT_INFO, component: EditAccountInfoScreen }
