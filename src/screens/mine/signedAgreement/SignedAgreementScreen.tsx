/*
 * Lists the signed contracts and previews the tapped one. useLoad supplies the data, the load
 * state and the refresh used after an error; the previewer is mounted beside the list as a modal
 * and driven through its ref.
 */
import { useRef } from 'react'
import { FlatList } from 'react-native'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { FilePreviewer, type FilePreviewerHandle } from '@/components/media/FilePreviewer'
import { Scaffold } from '@/components/Scaffold'
import { requestsignContract, type SignedContract } from '@/core/requests/signedContracts'
import { useLoad } from '@/core/useLoad'
import { ContractItemView } from './ContractItemView'
import { SIGNED_AGREEMENT } from './signedAgreementRoute'

function SignedAgreementScreen() {
  const { type, data, refresh } = useLoad(requestsignContract)
  const previewer = useRef<FilePreviewerHandle>(null)
  // The optional call makes a tap do nothing while the previewer isn't mounted.
  const open = ({ contractName, contractAddress }: SignedContract) =>
    previewer.current?.show({ name: contractName, uri: contractAddress })
  // A loaded but empty list overrides the load state with 'empty'; undefined data leaves it as it
  // is. Contracts without an id are keyed by their index.
  return (
    <Scaffold titleBar={{ title: '已签协议', bottomLine: true }} modals={<FilePreviewer ref={previewer} />}>
      <StatefulContainer type={data?.length === 0 ? 'empty' : type} onErrorPress={refresh}>
        <FlatList
          data={data}
          keyExtractor={(contract, index) => contract.contractId || String(index)}
          renderItem={({ item }) => <ContractItemView fileItem={item} onPress={open} />}
        />
      </StatefulContainer>
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: SIGNED_AGREEMENT, component: SignedAgreementScreen }
