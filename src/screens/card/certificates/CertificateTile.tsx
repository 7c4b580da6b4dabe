import { ImageBackground, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { colors, fontWeights, images } from '@/res'

const grounds: Record<string, ImageSourcePropType> = {
  CongYeZiGeLeiZhengShu1: images.icCertificationEmployedBg,
  LiCaiGuiHuaLeiZhengShu1: images.icCertificationFinancialBg,
  FenXiShiLeiZhengShu1: images.icCertificationAnalystBg,
  BaoXianHangYeZhengShu1: images.icCertificationInsuranceBg,
  JinRongHangYeZhengShu1: images.icCertificationFinanceBg,
}

/** Each category of certificates has a colour of its own. */
export const getBgByCode = (category: string) => grounds[category] ?? images.icCertificationFinanceBg

type CertificateTileProps = {
  certificate: { credentialsName: string; credentialsName1: string; credentialsCode1: string }
  width: number
  /** Written along the lower edge. */
  note?: string
}

/** A small picture of a certificate. */
export function CertificateTile({ certificate, width, note }: CertificateTileProps) {
  const { credentialsName: name, credentialsName1: category, credentialsCode1: categoryCode } = certificate
  const isSmall = width < 140
  return (
    <ImageBackground
      source={getBgByCode(categoryCode)}
      style={[styles.tile, { width, height: width * 0.75, paddingHorizontal: width * 0.05 }, note && styles.noted]}
    >
      <Text numberOfLines={2} style={[styles.name, isSmall && styles.smallName]}>
        {name}
      </Text>
      <View style={[styles.rule, isSmall && styles.smallRule]} />
      <Text numberOfLines={1} style={[styles.category, isSmall && styles.smallCategory]}>
        {category}
      </Text>
      {note !== undefined && (
        <View style={styles.strip}>
          <Text style={styles.note}>{note}</Text>
        </View>
      )}
    </ImageBackground>
  )
}

const STRIP = 26

const styles = StyleSheet.create({
  tile: { justifyContent: 'center', alignItems: 'center', borderRadius: 8, overflow: 'hidden' },
  noted: { paddingBottom: STRIP },
  name: { fontSize: 15, lineHeight: 21, fontWeight: fontWeights.Semibold, textAlign: 'center', color: colors.title },
  smallName: { fontSize: 12, lineHeight: 16 },
  rule: { width: 40, marginVertical: 8, borderTopWidth: 1, borderTopColor: 'rgba(35, 38, 58, 0.25)' },
  smallRule: { marginVertical: 5 },
  category: { fontSize: 12, color: colors.content },
  smallCategory: { fontSize: 10 },
  strip: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: STRIP,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'rgba(35, 38, 58, 0.6)',
  },
  note: { fontSize: 12, color: colors.white },
})
