import { serverUrl } from '@/components/serverUrl'
import { appNavigateToScreen } from '@/core/appNavigation'
import { ovlRequest } from '@/core/http/client'
import { getOVLDomainByRedux } from '@/core/http/domains'
import { nativeCaptureWholeWebView, nativeToast } from '@/platform/host'
import { logger } from '@/platform/logger'
import { dismissAppLoading, showAppLoading } from '@/platform/overlay'
import { concatUrlParams } from '@/platform/urls'
import { images } from '@/res'
import { isIOS } from '@/res/device'
import { askPermission } from '../askPermission'
import { SHARE_IMAGE } from '../documents/shareImageRoute'
import { openShareSheet, type PageShare } from '../shareWebpage'
import { type BridgeContext, readJsonParams } from './bridgeContext'

type ShareText = { title?: string; summary?: string; imageUrl?: string; url?: string }

export function handleShareWebpage({ shareModalRef, actionParams }: BridgeContext) {
  openShareSheet(shareModalRef.current, { title: '', ...(actionParams as PageShare) })
}

export function handleAddShareButton({ shareModalRef, setTitleBarActions, actionParams }: BridgeContext) {
  const share = readJsonParams<ShareText>(actionParams)
  const onPress = () => openShareSheet(shareModalRef.current, toPageShare(share, share.url))
  setTitleBarActions([{ icon: images.icShare, accessibilityLabel: '分享', onPress }])
}

/** Shares a page of the company's; where it is a piece of news, with an id that tells who has read it. */
export async function handleToGoShare({ shareModalRef, actionParams }: BridgeContext) {
  const share = readJsonParams<ShareText & { newstype?: string | number; newsid?: string | number }>(actionParams)
  const { url = '', newstype, newsid } = share
  const address = serverUrl(url, getOVLDomainByRedux())
  const isNews = Boolean(newstype && newsid)
  const link = isNews ? concatUrlParams({ url: address, params: { shareId: await requestShareId(share) } }) : address
  openShareSheet(shareModalRef.current, toPageShare(share, link))
}

async function requestShareId({
  newstype = '',
  newsid = '',
}: {
  newstype?: string | number
  newsid?: string | number
}) {
  const path = [newstype, newsid].map(encodeURIComponent).join('/')
  showAppLoading({ message: '加载中..' })
  try {
    const reply = await ovlRequest<{ data: { SHARE_ID: string } }>({
      path: `/fundmobile/rest/wd/shopManagerReport/shareReport/${path}`,
    })
    return reply.data.SHARE_ID
  } finally {
    dismissAppLoading()
  }
}

const toPageShare = ({ title, summary, imageUrl }: ShareText, webpageUrl?: string): PageShare => ({
  title,
  description: summary,
  thumbImageUrl: imageUrl,
  webpageUrl,
})

export function handleShareWebViewScreenshot(context: BridgeContext) {
  askPermission({
    permission: isIOS ? 'photoLibrary' : 'writeExternalStorage',
    blockedTitle: '相册访问受限',
    blockedMessage: '点击“设置”，允许访问您的照片或授予文件存储权限',
    onUnavailable: () => nativeToast('无相册访问受限'),
    onGranted: () => {
      sharePicture(context).catch((error) => logger('WebViewBridge', 'no picture of the page', error))
    },
  })
}

async function sharePicture({ title, scrollViewRef }: BridgeContext) {
  if (!scrollViewRef.current) return
  showAppLoading({ message: '加载中..' })
  try {
    const imageUri = await nativeCaptureWholeWebView(scrollViewRef.current, { quality: 1 })
    // The advisor may have closed the page by now.
    if (scrollViewRef.current) appNavigateToScreen(SHARE_IMAGE, { title, imageUri })
  } finally {
    dismissAppLoading()
  }
}
