import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Scaffold } from '@/components/Scaffold'
import { stylez } from '@/res'

/** The frame of the screens that show the parts of a month's income. */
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
