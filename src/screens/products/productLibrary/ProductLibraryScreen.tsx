import { Scaffold } from '@/components/Scaffold'
import { StatefulContainer } from '@/components/StatefulContainer'
import { colors } from '@/res'

const GROUND = '#F8F8F8'

/** The frame of the products tab; the products themselves are not built yet. */
function ProductLibraryScreen() {
  return (
    <Scaffold
      titleBar={{
        title: '产品库',
        titleColor: colors.title,
        hideBackButton: true,
        style: { backgroundColor: GROUND },
      }}
    >
      <StatefulContainer type="empty" emptyText="该页面正在建设中" />
    </Scaffold>
  )
}

export const TAG = 'ProductLibrary'
export const STACK_CONFIG = { name: TAG, component: ProductLibraryScreen }
