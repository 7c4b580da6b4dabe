import type { ReactNode } from 'react'
import { Scaffold } from '@/components/Scaffold'
import { stylez } from '@/res'

/** The screen of a month's breakdown. */
export const FeePage = ({ children }: { children: ReactNode }) => (
  <Scaffold
    useScrollViewAsBody
    titleBar={{ title: '收入' }}
    style={stylez.bgBackground}
    scrollView={{ contentContainerStyle: stylez.pB30 }}
  >
    {children}
  </Scaffold>
)
