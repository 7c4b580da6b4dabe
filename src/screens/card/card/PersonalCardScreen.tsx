import { isEqual } from 'es-toolkit/predicate'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { PhotoActionSheet, type PhotoActionSheetHandle } from '@/components/dialogs/PhotoActionSheet'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { QueryContainer } from '@/components/lists/QueryContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { type PersonInfo, type PersonInfoUpdate, toChangedCard, usePersonInfo } from '@/core/requests/personalCard'
import { useRootSelector } from '@/core/store/hooks'
import { useForm } from '@/core/useForm'
import { nativeToast } from '@/platform/host'
import { colors, dimensions } from '@/res'
import { ButtonPair } from '@/screens/acquisition/sharing/ButtonPair'
import { generateHeadAvatarImageSource } from '@/screens/mine/mine/headAvatar'
import { pushToEditPersonalCardScreen } from '../editor/editPersonalCardRoute'
import { pushToImpressionLabelScreen } from '../labels/impressionLabelRoute'
import { ShownSwitch } from '../parts/ShownSwitch'
import { WideButtonBar } from '../parts/WideButtonBar'
import { CardCertificates } from './CardCertificates'
import { CardHeader } from './CardHeader'
import { CardSection, EditButton } from './CardSection'
import { handleSharePersonalBusiness } from './handleSharePersonalBusiness'
import { Introduction } from './Introduction'
import { PersonalStyle } from './PersonalStyle'
import { PERSONAL_CARD } from './personalCardRoute'
import { SocialAccounts } from './SocialAccounts'

/** The advisor's card as friends see it. It can be edited here. */
function PersonalCardScreen({ navigation }: ScreenProps) {
  const [query, changeCard] = usePersonInfo()
  const { data: stored } = query
  /** The changes that aren't saved yet; null unless the card is being edited. */
  const { form: edits, setForm: setEdits, addPicture, isUploading, send } = useForm<PersonInfoUpdate | null>(null)
  const domain = useRootSelector((state) => state.domains.ovlDomain)
  const shareSheet = useRef<ShareModalHandle>(null)
  const photoSheet = useRef<PhotoActionSheetHandle>(null)

  const edit = (part: PersonInfoUpdate) => setEdits((others) => ({ ...others, ...part }))
  const updatePersonalInfo = () => {
    const isChanged = !isEqual(withEdits(stored, edits), stored)
    // A change that is still being saved is on the card already, but may fail.
    if (!isChanged && !query.isSaving && !isUploading) return setEdits(null)
    const save = async (sent: PersonInfoUpdate | null) => {
      const reply = await changeCard((now) => withEdits(now, sent))
      if (reply) nativeToast('更新成功')
    }
    send('更新中..', save, () => setEdits(null))
  }
  const handleUploadPhoto = () =>
    photoSheet.current?.show({
      title: '上传图片',
      options: { cropping: false },
      onPhotoSlected: (file) =>
        addPicture('personalStyle', file, ({ url, TXPath }) => (others) => ({
          ...others,
          localaddress: url,
          serveraddress: TXPath,
        })),
    })

  const isEditing = edits !== null
  const card = stored && toChangedCard(stored, edits ?? {})
  const photo = card ? card.PIC_SERVER_ADDRESS || card.PIC_LOCAL_ADDRESS : ''
  const avatar = generateHeadAvatarImageSource(domain, stored)
  return (
    <Scaffold
      titleBar={{ title: '个人名片' }}
      modals={
        <>
          <ShareModal ref={shareSheet} />
          <PhotoActionSheet ref={photoSheet} />
        </>
      }
    >
      <QueryContainer result={query}>
        {card && (
          <ScrollView automaticallyAdjustKeyboardInsets contentContainerStyle={styles.content}>
            <CardHeader card={card} avatar={avatar} onPress={() => pushToEditPersonalCardScreen(navigation)} />
            <Text style={styles.counts}>
              {`${card.PersonalBusinessCardViews}次查看  ｜  ${card.personalBusinessCardSharingTimes}次分享`}
            </Text>
            <SocialAccounts {...{ navigation, card, avatar, isEditing }} />
            <Introduction
              text={card.INTRODUCTION}
              isEditing={isEditing}
              onChange={(introduction) => edit({ introduction })}
            />
            <CardSection
              title="个性标签"
              control={
                isEditing && <EditButton label="个性标签" onPress={() => pushToImpressionLabelScreen(navigation)} />
              }
            >
              <View style={styles.labels}>
                {card.impressionLabel.map(({ LABLE_ID, LABLE_NAME }) => (
                  <View key={LABLE_ID} style={styles.label}>
                    <Text style={styles.labelText}>{LABLE_NAME}</Text>
                  </View>
                ))}
                {card.impressionLabel.length === 0 && <Text style={styles.empty}>请编辑名片选择您的标签</Text>}
              </View>
            </CardSection>
            <CardCertificates
              {...{ navigation, card, isEditing }}
              onFlagChange={(credentialsHide) => edit({ credentialsHide })}
            />
            {(isEditing || (card.STYLE_HIDE === '1' && photo !== '')) && (
              <CardSection
                title="个人风采"
                control={
                  isEditing && (
                    <ShownSwitch
                      label="个人风采"
                      flag={card.STYLE_HIDE}
                      onChange={(styleHide) => edit({ styleHide })}
                    />
                  )
                }
              >
                <PersonalStyle path={photo} onPress={isEditing ? handleUploadPhoto : undefined} />
              </CardSection>
            )}
            <View style={styles.foot}>
              {isEditing ? (
                <WideButtonBar text="完成" onPress={() => updatePersonalInfo()} />
              ) : (
                <ButtonPair
                  left={{ text: '编辑名片', onPress: () => setEdits({}) }}
                  right={{
                    text: '分享名片',
                    onPress: () => handleSharePersonalBusiness(shareSheet.current, card),
                  }}
                />
              )}
            </View>
          </ScrollView>
        )}
      </QueryContainer>
    </Scaffold>
  )
}

function withEdits<Card extends PersonInfo | null | undefined>(card: Card, edits: PersonInfoUpdate | null) {
  // An introduction can be changed but not removed.
  const { introduction, ...others } = edits ?? {}
  return card && toChangedCard(card, introduction ? { ...others, introduction } : others)
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  counts: { marginTop: 2, marginBottom: 16, fontSize: 12, textAlign: 'center', color: colors.subtitle },
  labels: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  label: {
    height: 28,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: '#FBF6EA',
  },
  labelText: { fontSize: 13, color: colors.primary },
  empty: { fontSize: 15, color: colors.placeholderGrey },
  foot: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: dimensions.h },
})

export const STACK_CONFIG = { name: PERSONAL_CARD, component: PersonalCardScreen }
