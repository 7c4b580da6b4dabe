import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { KQIndicator } from '@/components/KQIndicator'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import type { PrivateCategory } from '@/core/requests/privateProducts'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { colors, dimensions, fontWeights, images, stylez } from '@/res'
import { night } from '../night'
import { ShelveProductView } from '../shelf/ShelveProductView'
import { FilterRow } from './FilterRow'
import { PRIVATE_ALL_PRODUCTS, type PrivateAllProductsParams } from './privateAllProductsRoute'
import { useCategoryProducts } from './useCategoryProducts'

/** Every private fund on offer, by category. */
function PrivateAllProductsScreen({ route }: ScreenProps<PrivateAllProductsParams>) {
  const { rootCategoryId, currentCategoryId, categoryList } = route.params
  const [chosen, setChosen] = useState({ rootId: rootCategoryId, childId: currentCategoryId })
  const categories = categoryList.find(({ id }) => id === chosen.rootId)?.childCategoryList ?? []
  const category = categories.find(({ id }) => id === chosen.childId)
  const { type, data: products, load, refresh } = useCategoryProducts(chosen.rootId, category?.id ?? null)
  const { refreshing, onRefresh } = useOnRefresh(refresh)
  return (
    <Scaffold titleBar={{ title: '全部产品', bottomLine: true }}>
      <ScrollView
        style={styles.page}
        contentContainerStyle={styles.content}
        refreshControl={
          <KQRefreshControl
            style={stylez.bgTransparent}
            tintColor={night.gold}
            refreshing={refreshing}
            onRefresh={onRefresh}
          />
        }
      >
        <FilterRow
          title="筛选方式"
          options={categoryList.map(({ id, categoryName }) => ({ id, name: categoryName }))}
          chosenId={chosen.rootId}
          onChoose={(rootId) => setChosen({ rootId, childId: null })}
        />
        <FilterRow
          title="产品类型"
          options={countedKinds(categories)}
          chosenId={category?.id ?? null}
          onChoose={(childId) => setChosen({ ...chosen, childId })}
        />
        <View style={styles.gap} />
        {category && <Description category={category} />}
        {type === 'loading' ? (
          <KQIndicator color={night.gold} style={styles.indicator} />
        ) : (
          <StatefulContainer type={products?.length === 0 ? 'empty' : type} style={styles.notice} onErrorPress={load}>
            {products?.map((product) => (
              <ShelveProductView key={product.productId} product={product} />
            ))}
          </StatefulContainer>
        )}
      </ScrollView>
    </Scaffold>
  )
}

/** "所有" stands for the whole root. */
function countedKinds(categories: PrivateCategory[]) {
  const total = categories.reduce((sum, { productCount }) => sum + productCount, 0)
  return [
    { id: null, name: `所有(${total})` },
    ...categories.map(({ id, categoryName, productCount }) => ({ id, name: `${categoryName}(${productCount})` })),
  ]
}

function Description({ category: { categoryName, categoryDescribe } }: { category: PrivateCategory }) {
  return (
    <View style={styles.description}>
      <View style={styles.heading}>
        <Image source={images.icSquareLeft} />
        <Text style={styles.name}>{categoryName}</Text>
        <Image source={images.icSquareRight} />
      </View>
      <Text style={styles.explanation}>{categoryDescribe}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: night.ground },
  content: { paddingBottom: 20 },
  gap: { height: 20 },
  description: {
    marginHorizontal: dimensions.h,
    marginBottom: 12,
    padding: 16,
    borderWidth: dimensions.hair,
    borderColor: night.line,
    borderRadius: 12,
    backgroundColor: night.panel,
  },
  heading: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 8 },
  name: { fontSize: 15, fontWeight: fontWeights.Semibold, color: colors.white },
  explanation: { marginTop: 8, fontSize: 13, lineHeight: 20, textAlign: 'center', color: night.text },
  indicator: { marginTop: 64 },
  notice: { paddingTop: 56 },
})

export const STACK_CONFIG = { name: PRIVATE_ALL_PRODUCTS, component: PrivateAllProductsScreen }
