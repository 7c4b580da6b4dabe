import { FlatList, StyleSheet } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestFolderListById } from '@/core/requests/fileLibrary'
import { setFolderList } from '@/core/store/slices/folderList'
import { unlessEmpty, useCopiedLoad } from '@/core/store/useCopiedLoad'
import { colors, dimensions, images } from '@/res'
import { DATABASE, pushToDatabaseSearchScreen } from './databaseRoute'
import { FolderItemView } from './FolderItemView'

/** The folders of the company's document library. */
function DatabaseScreen({ navigation }: ScreenProps) {
  const { type, data, load } = useCopiedLoad({
    copy: (state) => unlessEmpty(state.folderList),
    request: () => requestFolderListById({ FOLDER_ID: '' }),
    keep: setFolderList,
  })
  return (
    <Scaffold titleBar={{ title: '资料库' }}>
      <KQTouchableOpacity style={styles.search} onPress={() => pushToDatabaseSearchScreen(navigation)}>
        <Image source={images.icSearch} tintColor={colors.content} style={styles.searchIcon} />
        <Text style={styles.hint}>请输入文件名或文件夹进行搜索</Text>
      </KQTouchableOpacity>
      <StatefulContainer type={data?.length === 0 ? 'empty' : type} onErrorPress={load}>
        <FlatList
          data={data}
          keyExtractor={({ ID }) => ID}
          renderItem={({ item }) => <FolderItemView folder={item} navigation={navigation} />}
        />
      </StatefulContainer>
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 36,
    marginTop: 4,
    marginBottom: 8,
    marginHorizontal: dimensions.h,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: colors.background,
  },
  searchIcon: { width: 14, height: 14 },
  hint: { fontSize: 15, color: colors.subtitle },
})

export const STACK_CONFIG = { name: DATABASE, component: DatabaseScreen }
