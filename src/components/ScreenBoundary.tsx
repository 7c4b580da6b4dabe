import { Component, type ReactNode } from 'react'
import { forgetReplies } from '@/core/store/store'
import { logger } from '@/platform/logger'
import { StatefulContainer } from './lists/StatefulContainer'
import { Scaffold } from './Scaffold'

/** A screen that fails shows an error and can be opened again, without affecting other screens. */
export class ScreenBoundary extends Component<{ children: ReactNode }, { isBroken: boolean }> {
  override state = { isBroken: false }

  static getDerivedStateFromError = () => ({ isBroken: true })

  override componentDidCatch(error: Error) {
    logger('ScreenBoundary', 'a screen broke', error)
  }

  override render() {
    if (!this.state.isBroken) return this.props.children
    return (
      <Scaffold>
        <StatefulContainer
          type="error"
          errorText="页面出错了，点击重试"
          onErrorPress={() => {
            // A stored reply is the most frequent cause, and it would make the screen fail again.
            forgetReplies()
            this.setState({ isBroken: false })
          }}
        />
      </Scaffold>
    )
  }
}
