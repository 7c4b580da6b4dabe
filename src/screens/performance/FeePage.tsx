import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Scaffold } from '@/components/Scaffold'
import { stylez } from '@/res'

/** The screen of a month's breakdown. */
export const FeePage = ({ children }: { children: ReactNode }) => (
  <Scaffold
    useScrollViewAsBody
    titleBar={{ title: '收入' }}
    style={stylez.bgBackground}
    scrollView={{ contentContainerStyle: styles.page }}
  >
    {children}
  </Scaffold>
)

const styles = StyleSheet.create({ page: { flexGrow: 1, paddingBottom: 30 } })
