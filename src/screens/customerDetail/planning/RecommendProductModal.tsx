import { useNavigation } from '@react-navigation/native'
import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import type { CustomModalHandle } from '@/components/dialogs/CustomModal'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer } from '@/components/Layer'
import { QueryResultView } from '@/components/lists/QueryResultView'
import type { Navigation } from '@/core/navigation'
import { type FamilyAssetTheme, useQueryFamilyAssetThemes } from '@/core/requests/familyAssetThemes'
import { colors, DANGEROUS_AREA_HEIGHT, dimensions, fontWeights, images } from '@/res'
import { pushToFamilyAssetSubAccountScreen } from '@/screens/familyAsset/subAccount/familyAssetSubAccountRoute'

/** Recommends products for each part of a family account. */
export function RecommendProductModal({ ref }: { ref: Ref<CustomModalHandle> }) {
  const navigation = useNavigation<Navigation>()
  const [isVisible, setIsVisible] = useState(false)
  const themes = useQueryFamilyAssetThemes()
  const dismiss = () => setIsVisible(false)
  useImperativeHandle(ref, () => ({ show: () => setIsVisible(true), dismiss }))

  const open = (accountTheme: FamilyAssetTheme) => {
    pushToFamilyAssetSubAccountScreen(navigation, { accountTheme })
    dismiss()
  }
  return (
    <Layer isShown={isVisible} animation="slideUp" onBackdropPress={dismiss}>
      <View style={styles.sheet}>
        <View style={styles.head}>
          <Text style={styles.title}>推荐产品</Text>
          <Text style={styles.subtitle}>为您的好友推荐产品完善家庭金融资产账户</Text>
        </View>
        <Divider />
        <QueryResultView
          result={themes}
          style={styles.body}
          loadingStyle={styles.face}
          emptyStyle={styles.face}
          isEmpty={(rows) => rows.length === 0}
          errorStyle={styles.face}
          renderContent={(rows) => (
            <ScrollView>
              {rows.map((theme, index) => (
                <ThemeRow key={`${theme.title}${index}`} theme={theme} isFirst={index === 0} onPress={open} />
              ))}
            </ScrollView>
          )}
        />
        <KQTouchableOpacity style={styles.close} onPress={dismiss}>
          <Text style={styles.closeText}>关闭</Text>
        </KQTouchableOpacity>
      </View>
    </Layer>
  )
}

type ThemeRowProps = { theme: FamilyAssetTheme; isFirst: boolean; onPress: (theme: FamilyAssetTheme) => void }

function ThemeRow({ theme, isFirst, onPress }: ThemeRowProps) {
  return (
    <>
      {!isFirst && <Divider wingLeft={20} />}
      <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={() => onPress(theme)}>
        <View style={styles.texts}>
          <Text style={styles.themeTitle}>{theme.title}</Text>
          <Text style={styles.themeSubtitle}>{theme.subtitle}</Text>
        </View>
        <Image source={images.icArrowRight} style={styles.arrow} />
      </KQTouchableOpacity>
    </>
  )
}

const styles = StyleSheet.create({
  sheet: {
    width: dimensions.sw,
    maxHeight: dimensions.sh * 0.8,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  head: { alignItems: 'center', paddingVertical: 18 },
  title: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  subtitle: { marginTop: 6, fontSize: 13, color: colors.contentLight },
  body: { flexShrink: 1 },
  face: { minHeight: 210, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20, paddingVertical: 16 },
  texts: { flex: 1 },
  themeTitle: { fontSize: 16, color: colors.title },
  themeSubtitle: { marginTop: 4, fontSize: 13, color: colors.contentLight },
  arrow: { width: 14, height: 14, tintColor: colors.grey },
  close: {
    height: 57 + 8 + DANGEROUS_AREA_HEIGHT,
    paddingBottom: DANGEROUS_AREA_HEIGHT,
    borderTopWidth: 8,
    borderTopColor: colors.background,
    justifyContent: 'center',
    alignItems: 'center',
  },
  closeText: { fontSize: 17, color: colors.title },
})
