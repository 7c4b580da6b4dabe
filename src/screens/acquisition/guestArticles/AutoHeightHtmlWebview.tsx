import { useState } from 'react'
import { View } from 'react-native'
import { useRootSelector } from '@/core/store/hooks'
import { WebPage } from '@/platform/WebPage'
import { generateFinalHtml, readPageMessage } from './articlePage'

type ArticleTextProps = {
  /** HTML. */
  content: string
  onImagePress: (address: string) => void
  onLinkPress: (address: string) => void
}

/** Shows an article at its full height. The screen around it scrolls. */
export function AutoHeightHtmlWebview({ content, onImagePress, onLinkPress }: ArticleTextProps) {
  const domain = useRootSelector((state) => state.domains.ovlDomain)
  const [height, setHeight] = useState(1)
  return (
    <View style={{ height, marginBottom: 36 }}>
      <WebPage
        source={{ html: generateFinalHtml(content, domain) }}
        onMessage={({ data }) => {
          const message = readPageMessage(data)
          if (message?.action === 'on-height-changed') setHeight(message.height)
          if (message?.action === 'on-image-press') onImagePress(message.imgUrl)
        }}
        shouldOpen={({ url }) => {
          onLinkPress(url)
          return false
        }}
      />
    </View>
  )
}
