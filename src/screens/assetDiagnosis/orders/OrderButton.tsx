import type { ComponentProps } from 'react'
import { KQButton } from '@/components/KQButton'

/** The round buttons of the order pages, with a gradient unless hollow. */
export const OrderButton = (props: Pick<ComponentProps<typeof KQButton>, 'text' | 'hollow' | 'onPress'>) => (
  <KQButton gradient={!props.hollow} style={{ borderRadius: 24 }} {...props} />
)
