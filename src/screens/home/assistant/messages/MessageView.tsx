import { StyleSheet, View } from 'react-native'
import type { AssistantMessage } from '@/core/store/slices/assistantMessages'
import { SystemTextView } from '../../todo/SystemTextView'
import type { ChatMessage } from '../assistantMessageType'
import { assitants } from '../assitants'
import { LoadingContainer, UserBubble } from './Bubble'
import { SystemHelpView } from './SystemHelpView'
import { SystemSearchView } from './SystemSearchView'
import { SystemWeekSummaryView } from './SystemWeekSummaryView'

/** One message of the chat; a kind that this version doesn't know shows nothing. */
export function MessageView({ message }: { message: AssistantMessage }) {
  const { type, data, time, history } = message as ChatMessage
  switch (type) {
    case 'UserText':
      return <UserBubble text={data.text} />
    case 'UserHelp':
      return (
        <LoadingContainer time={time} history={history}>
          <UserBubble text="帮我打开 【帮助中心】" />
        </LoadingContainer>
      )
    case 'UserSearch':
      return (
        <LoadingContainer time={time} history={history}>
          <UserBubble text={data.keyword} />
        </LoadingContainer>
      )
    case 'SystemText':
      return <SystemTextView data={data} />
    case 'SystemSearch':
      return <SystemSearchView {...data} />
    case 'SystemWeekSummary':
      return <SystemWeekSummaryView {...data} />
    case 'SystemHelp':
      return <SystemHelpView {...data} />
    case 'SystemWelcome':
      return (
        <View style={styles.welcome}>
          <SystemTextView data={{ text: '欢迎来到Miravo助手，这里为您提供展业过程中的所有帮助。' }} />
          <SystemTextView data={{ text: '快点击下方功能按钮或者输入内容开始搜索吧。' }} />
        </View>
      )
    default:
      return null
  }
}

const styles = StyleSheet.create({ welcome: { gap: assitants.blank } })
