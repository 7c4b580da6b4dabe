import type { ImageSourcePropType } from 'react-native'
import { serverUrl } from '@/components/serverUrl'
import { images } from '@/res'

type Pictures = { HEAD_PIC?: string | null; headimgurl?: string | null }

/** The advisor's own picture, else the WeChat one. */
export function generateHeadAvatarImageSource(domain: string, personInfo?: Pictures | null): ImageSourcePropType {
  const path = personInfo?.HEAD_PIC || personInfo?.headimgurl
  return path ? { uri: serverUrl(path, domain) } : images.icDogAvatar
}
