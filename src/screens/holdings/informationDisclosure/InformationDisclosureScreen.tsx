/*
 * Lists a product's documents page by page and offers two ways to see each one. Touching a row
 * opens the previewer that is mounted beside the list and reached through a ref. The download
 * button instead hands a URL built with a domain from the store to the host app.
 */
import { useRef } from 'react'
import { Divider } from '@/components/Divider'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { FilePreviewer, type FilePreviewerHandle } from '@/components/media/FilePreviewer'
import { Scaffold } from '@/components/Scaffold'
import { serverUrl } from '@/components/serverUrl'
import type { ScreenProps } from '@/core/navigation'
import { loadPrivateProductInfoData, type PrivateProductDocument } from '@/core/requests/holdings'
import { useRootSelector } from '@/core/store/hooks'
import { previewInHost } from '@/platform/host'
import { DocumentRow } from './DocumentRow'
import { INFORMATION_DISCLOSURE, type InformationDisclosureParams } from './informationDisclosureRoute'

/** The reports published about a private fund. */
function InformationDisclosureScreen({ route }: ScreenProps<InformationDisclosureParams>) {
  // The request takes the id as text, and String() ensures that whatever the route carried at run
  // time.
  const productId = String(route.params.productId)
  const previewer = useRef<FilePreviewerHandle>(null)
  // Needed only for the host's preview; the in-app previewer gets the document's uri as it came.
  const domain = useRootSelector((state) => state.domains.zirivuDomain)

  // The list counts pages in numbers while the request wants strings.
  const load = ({ pageToLoad, pageSize }: PageLoad) =>
    loadPrivateProductInfoData({ page: String(pageToLoad), size: String(pageSize), productId })
  const download = ({ uri }: PrivateProductDocument) => {
    // The host shows the preview, or says why it can't.
    previewInHost(serverUrl(uri, domain))
  }
  // Keys join the file name and the index, so two documents of the same name still differ.
  return (
    <Scaffold titleBar={{ title: '产品信息披露', bottomLine: true }} modals={<FilePreviewer ref={previewer} />}>
      <LoadMoreList
        onLoad={load}
        keyExtractor={({ fileName }, index) => fileName + index}
        ItemSeparatorComponent={Divider}
        renderFlatItem={({ item }) => (
          <DocumentRow
            document={item}
            onOpen={() => previewer.current?.show({ name: item.fileName, uri: item.uri })}
            onDownload={() => download(item)}
          />
        )}
      />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: INFORMATION_DISCLOSURE, component: InformationDisclosureScreen }
