import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { ImageTitleSpaceView } from '@/components/ImageTitleSpaceView'
import type { ScreenProps } from '@/core/navigation'
import { ProductShelfCode } from '@/core/requests/familyAssetThemes'
import { colors, fontWeights, images } from '@/res'
import { AssetHeldDetailView } from '../AssetHeldDetailView'
import { ThemePage } from '../header/ThemePage'
import { TitleImageView } from '../TitleImageView'
import { ASSET_DIAGNOSIS_RESULT, type AssetDiagnosisResultParams } from './assetDiagnosisResultRoute'
import { CashDiagnosisContent } from './CashDiagnosisContent'
import { ContentView } from './ContentView'
import { explainGoals } from './goalCards'

/** The diagnosis of one part of a friend's family account, with advice. */
function AssetDiagnosisResultScreen({ route }: ScreenProps<AssetDiagnosisResultParams>) {
  const { custAsset, accountTheme, wjParsedResult, zqParsedResult } = route.params
  const { categoryCode, content } = accountTheme
  const [description, requirements] = content
  const isCash = categoryCode === ProductShelfCode.JTJR_LHQY
  const dialog = useRef<DialogModalHandle>(null)
  const explain = () =>
    dialog.current?.show({
      dialogView: {
        title: '诊断项目说明',
        message: explainGoals(categoryCode, custAsset).join('\n\n'),
        messageTextStyle: styles.explanation,
        buttons: [{ text: '我知道了' }],
      },
    })

  return (
    <ThemePage theme={accountTheme} modals={<DialogModal ref={dialog} />}>
      <View style={styles.page}>
        {description && (
          <View style={styles.section}>
            <TitleImageView source={images.icAssetMainZctd} />
            <Text style={styles.text}>{description}</Text>
          </View>
        )}
        {requirements && (
          <View style={styles.section}>
            <TitleImageView source={images.icAssetMainTzyq} />
            <Text style={styles.text}>{requirements.replace('该类资金，要求', '')}</Text>
          </View>
        )}
        <View style={styles.card}>
          <DiagnosisCardTitle text="持仓情况" />
          <AssetHeldDetailView categoryCode={categoryCode} data={custAsset} />
        </View>
        <View style={styles.card}>
          <DiagnosisCardTitle text="诊断结果说明" onPress={isCash ? undefined : explain} />
          <View style={styles.result}>
            {isCash ? (
              <CashDiagnosisContent assetData={custAsset} />
            ) : (
              <ContentView
                categoryCode={categoryCode}
                data={custAsset}
                parsedResult={categoryCode === ProductShelfCode.JTJR_ZQSY ? zqParsedResult : wjParsedResult}
              />
            )}
          </View>
        </View>
      </View>
    </ThemePage>
  )
}

/** With `onPress` the title has a question mark. */
function DiagnosisCardTitle({ text, onPress }: { text: string; onPress?: () => void }) {
  return (
    <View style={styles.title}>
      <Image source={images.icAssetMainEar} style={styles.ear} />
      {onPress ? (
        <ImageTitleSpaceView
          insetsStyle="RIGHT"
          imageSource={images.icTipGrey}
          imageStyle={styles.tip}
          text={text}
          textStyle={styles.titleText}
          onPress={onPress}
        />
      ) : (
        <Text style={styles.titleText}>{text}</Text>
      )}
      <Image source={images.icAssetMainEar} style={[styles.ear, styles.otherEar]} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { paddingTop: 20, paddingHorizontal: 14, rowGap: 14 },
  section: { rowGap: 8 },
  text: { fontSize: 13, lineHeight: 20, color: colors.content },
  card: { borderRadius: 6, overflow: 'hidden', backgroundColor: colors.white },
  result: { paddingTop: 10, paddingBottom: 20 },
  explanation: { fontSize: 14, lineHeight: 22, textAlign: 'left' },
  title: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    columnGap: 10,
    paddingTop: 18,
    paddingBottom: 8,
  },
  titleText: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  tip: { width: 14, height: 14 },
  ear: { width: 22, height: 15 },
  otherEar: { transform: [{ rotate: '180deg' }] },
})

export const STACK_CONFIG = { name: ASSET_DIAGNOSIS_RESULT, component: AssetDiagnosisResultScreen }
