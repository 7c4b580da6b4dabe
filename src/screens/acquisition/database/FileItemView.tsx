import { View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { LibraryFile } from '@/core/store/slices/fileList'
import { rowStyles } from './rowStyles'

type FileItemViewProps = { file: LibraryFile; onPress: () => void }

export const FileItemView = ({ file, onPress }: FileItemViewProps) => (
  <KQTouchableOpacity activeOpacity={0.6} style={rowStyles.row} onPress={onPress}>
    <View style={rowStyles.texts}>
      <Text numberOfLines={2} style={rowStyles.name}>
        {file.FILE_NAME}
      </Text>
      <View style={rowStyles.notes}>
        <Text style={rowStyles.note}>{file.UPLOAD_TIME.split(' ')[0]}</Text>
        <Text style={rowStyles.note}>{file.FILE_SIZE}</Text>
      </View>
    </View>
  </KQTouchableOpacity>
)
