import { useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'
import type { PdfViewProps } from './PdfView'

/** The browser's own viewer, without its tools. It doesn't tell whether a document has arrived, so that is asked first. */
export function PdfView({ uri, style, onLoad, onError }: PdfViewProps) {
  const [isThere, setIsThere] = useState(false)
  const answer = useEffectEvent((isFound: boolean) => (isFound ? setIsThere(true) : onError()))
  useEffect(() => {
    fetch(uri, { method: 'HEAD' }).then(
      ({ ok }) => answer(ok),
      () => answer(true), // other sites don't answer a page's questions, and still show their documents
    )
  }, [uri])
  return (
    <View style={style}>
      {isThere && (
        <iframe
          title="PDF"
          src={`${uri}#toolbar=0&navpanes=0&view=FitH`}
          onLoad={onLoad}
          style={{ position: 'absolute', width: '100%', height: '100%', border: 0 }}
        />
      )}
    </View>
  )
}
