import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import { type AssistantSearchResult, readAssistantSearch } from '@/core/requests/assistant'
import { colors, fontWeights, images } from '@/res'
import { pushToCustomerDetailScreen } from '@/screens/customerDetail/detail/customerDetailRoute'
import { pushToPrivateProductDetailWeb } from '@/web/fixedPages'
import { assitants } from '../assitants'

/** The friends and the private funds that a search has found. */
export function SystemSearchView({ searchData }: { searchData?: AssistantSearchResult }) {
  const navigation = useNavigation<Navigation>()
  const { customerList, privateProductList } = readAssistantSearch(searchData)
  return (
    <View style={styles.column}>
      {customerList.map(({ userCname, loginName, beituijianUserid: userId }, index) => (
        <ResultRow
          key={index}
          title={userCname}
          description={loginName}
          onPress={() => pushToCustomerDetailScreen(navigation, { userId })}
        />
      ))}
      {privateProductList.map(({ name, id, productSpecification }, index) => (
        <ResultRow
          key={index}
          title={name}
          description={productSpecification}
          onPress={() => pushToPrivateProductDetailWeb(navigation, { productName: name, productId: id, module: '1' })}
        />
      ))}
    </View>
  )
}

type ResultRowProps = { title: string; description: string; onPress: () => void }

function ResultRow({ title, description, onPress }: ResultRowProps) {
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={onPress}>
      <View style={styles.texts}>
        {title !== '' && (
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        )}
        <Text style={styles.description}>{description}</Text>
      </View>
      <Image source={images.icArrowRight} tintColor={colors.primary} style={styles.arrow} />
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start', gap: assitants.blank, marginLeft: assitants.h },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: assitants.bgWidth,
    minHeight: 80,
    paddingVertical: 12,
    paddingHorizontal: assitants.h,
    borderRadius: assitants.bgRadius,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, marginRight: 12 },
  title: { marginBottom: 4, fontSize: 18, fontWeight: fontWeights.Bold, color: colors.title },
  description: { fontSize: 14, lineHeight: 20, color: colors.subtitle },
  arrow: { width: 20, height: 20 },
})
