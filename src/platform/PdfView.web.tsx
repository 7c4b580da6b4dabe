import { useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'
import type { PdfViewProps } from './PdfView'

/**
 * Shows the document in the browser's own viewer without its toolbar. The viewer doesn't report errors, so a request
 * checks first whether the document exists.
 */
export function PdfView({ uri, style, onLoad, onError }: PdfViewProps) {
  const [isThere, setIsThere] = useState(false)
  const answer = useEffectEvent((isFound: boolean) => (isFound ? setIsThere(true) : onError()))
  useEffect(() => {
    fetch(uri, { method: 'HEAD' }).then(
      ({ ok }) => answer(ok),
      () => answer(true), // other sites refuse the request of a page, but still show their documents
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
