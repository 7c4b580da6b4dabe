import { Image, type ImageProps } from 'expo-image'

export type CachedImageProps = ImageProps

/** A remote picture that stays on the device after it has been loaded. */
export function CachedImage(props: CachedImageProps) {
  return <Image cachePolicy="memory-disk" {...props} />
}

/** Loads a picture that will be shown later. */
export const keepPicture = (address: string) => Image.prefetch(address, 'memory-disk')
