import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import type { LibraryFolder } from '@/core/store/slices/folderList'
import { colors, images } from '@/res'
import { pushToDatabaseFileListScreen } from './databaseRoute'
import { rowStyles } from './rowStyles'

type FolderItemViewProps = { folder: LibraryFolder; navigation: Navigation }

export const FolderItemView = ({ folder: { ID: id, FOLDER_NAME: title, count }, navigation }: FolderItemViewProps) => (
  <KQTouchableOpacity
    activeOpacity={0.6}
    style={rowStyles.row}
    onPress={() => pushToDatabaseFileListScreen(navigation, { id, title })}
  >
    <Image source={images.icFolder} style={styles.icon} />
    <View style={rowStyles.texts}>
      <Text numberOfLines={2} style={rowStyles.name}>
        {title}
      </Text>
      <Text style={rowStyles.note}>{count || 0}项</Text>
    </View>
    <Image source={images.icArrowRight} tintColor={colors.disable} style={styles.arrow} />
  </KQTouchableOpacity>
)

const styles = StyleSheet.create({ icon: { width: 24, height: 24 }, arrow: { width: 14, height: 14 } })
