import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text, TextInput } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQButton } from '@/components/KQButton'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { useLogin, useRootSelector } from '@/core/store/hooks'
import { colors, dimensions, fontWeights, images } from '@/res'
import { GIVE_TO_OTHER, type GiveToOtherParams } from './giveToOtherRoute'
import { cardName, cardPage } from './healthCards'
import { blessings, shareCard, shareTitle } from './shareCard'

/** Chosen in place of a blessing's index: the advisor's own words. */
const OWN = -1

/** Sends a card to a friend, with a title and a few words. */
function GiveToOtherScreen({ route }: ScreenProps<GiveToOtherParams>) {
  const { cardType: type, giftsNo, id } = route.params
  const { userId } = useLogin()
  const domain = useRootSelector((state) => state.domains.ovlDomain)
  const [title, setTitle] = useState(shareTitle(type))
  const [ownText, setOwnText] = useState('')
  const [chosen, setChosen] = useState(0)
  const texts = blessings(type)

  const share = () =>
    shareCard({
      title,
      description: chosen === OWN ? ownText : (texts[chosen] ?? ''),
      webpageUrl: cardPage({ domain, type, id, userId }),
    })
  return (
    <Scaffold titleBar={{ title: `转赠${cardName(type)}` }}>
      <Divider size="middle" />
      <ScrollView automaticallyAdjustKeyboardInsets contentContainerStyle={styles.page}>
        <Text style={styles.label}>礼包编号：{giftsNo}</Text>
        <View style={styles.titleRow}>
          <Text style={styles.label}>转赠标题：</Text>
          <TextInput
            accessibilityLabel="转赠标题"
            value={title}
            onChangeText={setTitle}
            maxLength={20}
            clearButtonMode="while-editing"
            style={styles.title}
          />
        </View>
        <Text style={[styles.label, styles.textsLabel]}>转赠文案：</Text>
        {texts.map((text, index) => (
          <KQTouchableOpacity key={text} wait={0} style={styles.choice} onPress={() => setChosen(index)}>
            <Mark isOn={index === chosen} />
            <Text style={styles.text}>{text}</Text>
          </KQTouchableOpacity>
        ))}
        <View style={[styles.choice, styles.ownChoice]}>
          <KQTouchableOpacity
            accessibilityLabel="自定义内容"
            wait={0}
            hitSlop={dimensions.hitSlop}
            style={styles.ownMark}
            onPress={() => setChosen(OWN)}
          >
            <Mark isOn={chosen === OWN} />
          </KQTouchableOpacity>
          <TextInput
            placeholder="请输入您的自定义内容"
            placeholderTextColor={colors.placeholderGrey}
            value={ownText}
            onChangeText={setOwnText}
            onFocus={() => setChosen(OWN)}
            maxLength={36}
            multiline
            style={styles.ownText}
          />
        </View>
        <KQButton gradient text="转赠" textStyle={styles.button} style={styles.buttonBox} onPress={share} />
      </ScrollView>
    </Scaffold>
  )
}

const Mark = ({ isOn }: { isOn: boolean }) => (
  <Image source={isOn ? images.icSelected : images.icUncheck} style={styles.mark} />
)

const styles = StyleSheet.create({
  page: { paddingTop: 16, paddingBottom: 32 },
  label: { marginLeft: dimensions.h, fontSize: 15, lineHeight: 22, color: colors.title },
  titleRow: { flexDirection: 'row', alignItems: 'center', marginTop: 12 },
  title: {
    flex: 1,
    height: 42,
    marginRight: dimensions.h,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: colors.background,
    fontSize: 15,
    color: colors.title,
  },
  textsLabel: { marginTop: 18, marginBottom: 4 },
  choice: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, paddingHorizontal: dimensions.h },
  ownChoice: { alignItems: 'flex-start' },
  // Beside the first line of the field.
  ownMark: { marginTop: 13 },
  mark: { width: 18, height: 18, marginRight: 10 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.content },
  ownText: {
    flex: 1,
    minHeight: 80,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.background,
    fontSize: 14,
    lineHeight: 20,
    color: colors.title,
    textAlignVertical: 'top',
  },
  buttonBox: { marginTop: 24, borderRadius: 24 },
  button: { fontWeight: fontWeights.Medium },
})

export const STACK_CONFIG = { name: GIVE_TO_OTHER, component: GiveToOtherScreen }
