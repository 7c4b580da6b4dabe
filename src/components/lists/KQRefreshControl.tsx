/*
 * Gives the refresh control default colours and a background, which the caller's props replace
 * because they are spread last.
 */
import { stylez } from '@/res'
import { RefreshControl, type RefreshControlProps } from './RefreshControl'

export type KQRefreshControlProps = RefreshControlProps

export function KQRefreshControl(props: KQRefreshControlProps) {
  return <RefreshControl style={stylez.bgWhite} tintColor="#a9a9a9" colors={SPINNER_COLORS} {...props} />
}

const SPINNER_COLORS = ['#E0C686']
