import { Image, type ImageProps } from 'expo-image'

export type CachedImageProps = ImageProps

/** A remote picture that is kept on the device once it has been loaded. */
export function CachedImage(props: CachedImageProps) {
  return <Image cachePolicy="memory-disk" {...props} />
}

/** Fetches a picture that is going to be shown later. */
export const keepPicture = (address: string) => Image.prefetch(address, 'memory-disk')
