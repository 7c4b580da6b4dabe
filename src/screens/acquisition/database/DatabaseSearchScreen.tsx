import { useRef, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { SectionedFlashList } from '@/components/lists/SectionedFlashList'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { FilePreviewer, type FilePreviewerHandle } from '@/components/media/FilePreviewer'
import { Scaffold } from '@/components/Scaffold'
import { SearchBar } from '@/components/SearchBar'
import type { ScreenProps } from '@/core/navigation'
import { type LibrarySearchReply, requestSearchFiles } from '@/core/requests/fileLibrary'
import type { LibraryFile } from '@/core/store/slices/fileList'
import type { LibraryFolder } from '@/core/store/slices/folderList'
import { useLoad } from '@/core/useLoad'
import { colors, dimensions } from '@/res'
import { DATABASE_SEARCH } from './databaseRoute'
import { FileItemView } from './FileItemView'
import { FolderItemView } from './FolderItemView'

/** Finds folders and documents by name. */
function DatabaseSearchScreen({ navigation }: ScreenProps) {
  const [keyword, setKeyword] = useState('')
  /** The text that was searched for; null before the first search. */
  const [searched, setSearched] = useState<string | null>(null)
  const { type, data: found, load } = useLoad(() => requestSearchFiles({ keyWord: searched?.trim() ?? '' }), searched)
  const previewer = useRef<FilePreviewerHandle>(null)

  const change = (text: string) => {
    setKeyword(text)
    if (!text) setSearched(null)
  }
  const search = (text: string) => {
    Keyboard.dismiss() // or the first tap on a result would only close it
    if (text === searched) void load()
    else setSearched(text)
  }
  return (
    <Scaffold titleBar={{ title: '查找文件' }} modals={<FilePreviewer ref={previewer} />}>
      <SearchBar
        placeholder="请输入文件名或文件夹进行搜索"
        value={keyword}
        onChangeText={change}
        onSearchPress={search}
      />
      {searched !== null && !found && <StatefulContainer type={type} onErrorPress={() => void load()} />}
      {found && (
        <View style={styles.results}>
          <Divider size="middle" />
          <Text style={styles.count}>共{found.totalCount}条搜索结果</Text>
          <SectionedFlashList<LibraryFolder | LibraryFile, Section>
            sections={sectionsOf(found)}
            renderSectionHeader={({ section }) => <Text style={styles.heading}>{section.title}</Text>}
            renderItem={({ item }) =>
              'ID' in item ? (
                <FolderItemView folder={item} navigation={navigation} />
              ) : (
                <FileItemView
                  file={item}
                  onPress={() => previewer.current?.show({ name: item.FILE_NAME, uri: item.FILE_SERVER_ADDRESS })}
                />
              )
            }
          />
        </View>
      )}
    </Scaffold>
  )
}

type Section = { title: string; data: (LibraryFolder | LibraryFile)[] }

const sectionsOf = ({ folderList, fileList }: LibrarySearchReply): Section[] =>
  [
    { title: '文件夹', data: folderList },
    { title: '文件', data: fileList },
  ].filter(({ data }) => data.length > 0)

const styles = StyleSheet.create({
  results: { flex: 1, marginTop: 10 },
  count: { paddingVertical: 12, paddingHorizontal: dimensions.h, fontSize: 13, color: colors.subtitle },
  heading: {
    paddingVertical: 8,
    paddingHorizontal: dimensions.h,
    fontSize: 13,
    color: colors.contentLight,
    backgroundColor: colors.background,
  },
})

export const STACK_CONFIG = { name: DATABASE_SEARCH, component: DatabaseSearchScreen }
