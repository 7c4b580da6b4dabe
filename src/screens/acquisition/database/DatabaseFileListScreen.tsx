import { useRef } from 'react'
import { FlatList } from 'react-native'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { FilePreviewer, type FilePreviewerHandle } from '@/components/media/FilePreviewer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestFileListById } from '@/core/requests/fileLibrary'
import { setFileList } from '@/core/store/slices/fileList'
import { DATABASE_FILE_LIST, type DatabaseFileListParams } from './databaseRoute'
import { FileItemView } from './FileItemView'
import { useStoredList } from './useStoredList'

/** The documents in one folder. */
function DatabaseFileListScreen({ route: { params } }: ScreenProps<DatabaseFileListParams>) {
  const { id, title } = params
  const previewer = useRef<FilePreviewerHandle>(null)
  const files = useStoredList({
    stored: (state) => state.fileList[id],
    request: () => requestFileListById({ FOLDER_ID: id }),
    store: (list) => setFileList(id, list),
  })
  return (
    <Scaffold titleBar={{ title, bottomLine: true }} modals={<FilePreviewer ref={previewer} />}>
      <StatefulContainer type={files.type} onErrorPress={files.load}>
        <FlatList
          data={files.rows}
          keyExtractor={({ FILE_SERVER_ADDRESS }, index) => `${FILE_SERVER_ADDRESS}-${index}`}
          renderItem={({ item }) => (
            <FileItemView
              file={item}
              onPress={() => previewer.current?.show({ name: item.FILE_NAME, uri: item.FILE_SERVER_ADDRESS })}
            />
          )}
        />
      </StatefulContainer>
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: DATABASE_FILE_LIST, component: DatabaseFileListScreen }
