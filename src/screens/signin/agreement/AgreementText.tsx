import { useRef } from 'react'
import { FilePreviewer, type FilePreviewerHandle } from '@/components/media/FilePreviewer'
import { WebPage } from '@/platform/WebPage'
import type { WebPageProps } from '@/platform/WebPage.types'
import { agreementPage } from './agreementHtml'

type Props = Pick<WebPageProps, 'disableScripts' | 'scriptAfterLoad' | 'onMessage'> & { body: string }

/** An agreement. What it links to opens over it, so that the advisor can come back to it. */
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
