/*
 * Picks an advisor's picture and turns it into an image source. The choice uses ||, so an empty
 * string falls through like null, at last to a bundled picture.
 */
import type { ImageSourcePropType } from 'react-native'
import { serverUrl } from '@/components/serverUrl'
import { images } from '@/res'

type Pictures = { HEAD_PIC?: string | null; headimgurl?: string | null }

/** The advisor's own picture, else the WeChat one. */
export const headPicture = (personInfo?: Pictures | null) => personInfo?.HEAD_PIC || personInfo?.headimgurl

export function generateHeadAvatarImageSource(domain: string, personInfo?: Pictures | null): ImageSourcePropType {
  const path = headPicture(personInfo)
  return path ? { uri: serverUrl(path, domain) } : images.icDogAvatar
}
