/*
 * Turns the share requests of a page into the native share sheet or into a screenshot to pass on.
 * The sheet belongs to the screen and is reached through its ref, and the page's field names are
 * mapped to those the sheet takes. Fetching an id and capturing the page take time, so their
 * results are used only if isStillThere says that the user hasn't left meanwhile.
 */
import { serverUrl } from '@/components/serverUrl'
import { act } from '@/core/act'
import { appNavigateToScreen } from '@/core/appNavigation'
import { getOVLDomainByRedux } from '@/core/http/domains'
import { getShareId } from '@/core/requests/shareId'
import { nativeCaptureWholeWebView, nativeToast } from '@/platform/host'
import { concatUrlParams } from '@/platform/urls'
import { images } from '@/res'
import { isIOS } from '@/res/device'
import { askPermission } from '../askPermission'
import { SHARE_IMAGE } from '../documents/shareImageRoute'
import { openShareSheet, type PageShare } from '../shareWebpage'
import { type BridgeContext, readJsonParams } from './bridgeContext'

type ShareText = { title?: string; summary?: string; imageUrl?: string; url?: string }

export function handleShareWebpage({ shareModalRef, actionParams }: BridgeContext) {
  // The empty title is only a default: the page's own fields are spread after it and replace it.
  openShareSheet(shareModalRef.current, { title: '', ...(actionParams as PageShare) })
}

export function handleAddShareButton({ shareModalRef, setTitleBarActions, actionParams }: BridgeContext) {
  const share = readJsonParams<ShareText>(actionParams)
  // The ref is read on the press and not when the button is added, so the sheet mounted at that
  // moment is used.
  const onPress = () => openShareSheet(shareModalRef.current, toPageShare(share, share.url))
  setTitleBarActions([{ icon: images.icShare, accessibilityLabel: '分享', onPress }])
}

/** Shares a page. News get an id that later tells which friends have read them. */
export function handleToGoShare({ shareModalRef, isStillThere, actionParams }: BridgeContext) {
  const share = readJsonParams<ShareText & { newstype?: string | number; newsid?: string | number }>(actionParams)
  const { url = '', newstype, newsid } = share
  const address = serverUrl(url, getOVLDomainByRedux())
  const open = (link: string) => openShareSheet(shareModalRef.current, toPageShare(share, link))
  // An id can be requested only with both values, so without them the address is shared at once. A
  // 0 as a number counts as missing too.
  if (!newstype || !newsid) return open(address)
  act('加载中..', { id: String(newsid), type: String(newstype) }, getShareId, ({ shareId }) => {
    if (isStillThere()) open(concatUrlParams({ url: address, params: { shareId } }))
  })
}

/**
 * The link is a separate argument because handleToGoShare passes one that it has completed, not
 * the `url` of the page's message.
 */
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
    onGranted: () => sharePicture(context),
  })
}

function sharePicture({ title, url, scrollViewRef, isStillThere }: BridgeContext) {
  const page = scrollViewRef.current
  // Without a mounted scroll view there is nothing to capture, and the request ends silently.
  if (!page) return
  act(
    '加载中..',
    url,
    () => nativeCaptureWholeWebView(page, { quality: 1 }),
    (imageUri) => {
      if (isStillThere()) appNavigateToScreen(SHARE_IMAGE, { title, imageUri })
    },
  )
}
