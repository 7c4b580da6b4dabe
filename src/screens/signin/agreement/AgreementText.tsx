import { useRef } from 'react'
import { FilePreviewer, type FilePreviewerHandle } from '@/components/media/FilePreviewer'
import { WebPage } from '@/platform/WebPage'
import type { WebPageProps } from '@/platform/WebPage.types'
import { agreementPage } from './agreementHtml'

type Props = Pick<WebPageProps, 'disableScripts' | 'scriptAfterLoad' | 'onMessage'> & { body: string }

/** The text of an agreement. Its links open in a new screen, from which the advisor can come back. */
export function AgreementText({ body, ...page }: Props) {
  const previewer = useRef<FilePreviewerHandle>(null)
  const openLink = ({ url }: { url: string }) => {
    previewer.current?.show({ name: '', uri: url })
    return false
  }
  return (
    <>
      <WebPage source={{ html: agreementPage(body) }} shouldOpen={openLink} {...page} />
      <FilePreviewer ref={previewer} />
    </>
  )
}
