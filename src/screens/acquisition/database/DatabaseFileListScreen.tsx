import { useRef } from 'react'
import { FlatList } from 'react-native'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { FilePreviewer, type FilePreviewerHandle } from '@/components/media/FilePreviewer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestFileListById } from '@/core/requests/fileLibrary'
import { setFileList } from '@/core/store/slices/fileList'
import { unlessEmpty, useCopiedLoad } from '@/core/store/useCopiedLoad'
import { DATABASE_FILE_LIST, type DatabaseFileListParams } from './databaseRoute'
import { FileItemView } from './FileItemView'

/** The documents in one folder. */
function DatabaseFileListScreen({ route: { params } }: ScreenProps<DatabaseFileListParams>) {
  const { id, title } = params
  const previewer = useRef<FilePreviewerHandle>(null)
  const { type, data, load } = useCopiedLoad({
    copy: (state) => unlessEmpty(state.fileList[id]),
    request: () => requestFileListById({ FOLDER_ID: id }),
    keep: (files) => setFileList(id, files),
  })
  return (
    <Scaffold titleBar={{ title, bottomLine: true }} modals={<FilePreviewer ref={previewer} />}>
      <StatefulContainer type={data?.length === 0 ? 'empty' : type} onErrorPress={load}>
        <FlatList
          data={data}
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
