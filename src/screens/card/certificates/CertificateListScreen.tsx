import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { QueryListContainer } from '@/components/lists/QueryListContainer'
import { SectionedFlashList } from '@/components/lists/SectionedFlashList'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { type CertificateType, useQueryCredentialsTree } from '@/core/requests/certificates'
import { useLogin } from '@/core/store/hooks'
import { nativeToast } from '@/platform/host'
import { colors, dimensions, fontWeights, images } from '@/res'
import { CERTIFICATE_LIST } from './certificateListRoute'
import { pushToCertificateUpLoadScreen } from './certificateUpLoadRoute'

type Section = { title: string; data: CertificateType[] }

/** All certificates that an advisor can hand in. */
function CertificateListScreen({ navigation }: ScreenProps) {
  const { userId } = useLogin()
  const tree = useQueryCredentialsTree(userId)
  const open = (type: CertificateType) => {
    if (type.level3List[0]?.ifUpload === '1') nativeToast(`${type.credentialsName}已上传`)
    else pushToCertificateUpLoadScreen(navigation, { level2List: type })
  }
  return (
    <Scaffold titleBar={{ title: '资格证书', bottomLine: true }}>
      <QueryListContainer
        result={tree}
        style={styles.fill}
        isEmpty={({ level1List }) => level1List.length === 0}
        renderContent={({ data: { level1List }, refreshControl }) => (
          <SectionedFlashList<CertificateType, Section>
            sections={level1List.map((category) => ({ title: category.credentialsName, data: category.level2List }))}
            refreshControl={refreshControl}
            keyExtractor={({ credentialsCode }, index) => credentialsCode + index}
            ItemSeparatorComponent={Line}
            renderSectionHeader={({ section }) => (
              <View style={[styles.header, section.title !== level1List[0]?.credentialsName && styles.nextHeader]}>
                <Text accessibilityRole="header" style={styles.title}>
                  {section.title}
                </Text>
              </View>
            )}
            renderItem={({ item }) => (
              <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={() => open(item)}>
                <Text numberOfLines={1} style={styles.name}>
                  {item.credentialsName}
                </Text>
                <Image source={images.icArrowRight} tintColor={colors.subtitle} style={styles.arrow} />
              </KQTouchableOpacity>
            )}
          />
        )}
      />
    </Scaffold>
  )
}

const Line = () => <View style={styles.line} />

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { height: 60, justifyContent: 'center', paddingHorizontal: dimensions.h, backgroundColor: colors.white },
  nextHeader: { height: 68, borderTopWidth: 8, borderTopColor: colors.background },
  title: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  row: { flexDirection: 'row', alignItems: 'center', height: 55, paddingHorizontal: dimensions.h },
  name: { flex: 1, fontSize: 15, color: colors.title },
  arrow: { width: 18, height: 18 },
  line: { marginHorizontal: dimensions.h, borderTopWidth: dimensions.hair, borderTopColor: colors.line },
})

export const STACK_CONFIG = { name: CERTIFICATE_LIST, component: CertificateListScreen }
