/*
 * Lets a parent open and close the viewer through its ref instead of through props. `show` sets
 * the picture and makes the layer visible; a tap on the picture or on the backdrop hides it.
 */
import { type Ref, useImperativeHandle, useState } from 'react'
import { Layer } from '@/components/Layer'
import { ContentView } from './ContentView'

export type PictureViewerHandle = { show(picture: { path: string }): void; dismiss(): void }

/** Shows a picture on the whole screen until it is touched. */
export function ImageViewerModal({ ref }: { ref: Ref<PictureViewerHandle> }) {
  const [path, setPath] = useState('')
  const [isShown, setIsShown] = useState(false)
  // Hides the layer but leaves the path as it is until the next `show`.
  const dismiss = () => setIsShown(false)
  useImperativeHandle(ref, () => ({
    show(picture) {
      setPath(picture.path)
      setIsShown(true)
    },
    dismiss,
  }))
  return (
    <Layer isShown={isShown} animation="slideUp" backdropOpacity={0.9} onBackdropPress={dismiss}>
      <ContentView path={path} onPress={dismiss} />
    </Layer>
  )
}
