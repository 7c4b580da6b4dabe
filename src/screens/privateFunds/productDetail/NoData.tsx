/*
 * The shared placeholder for empty sections, on a white background.
 */
import { QueryLabelView } from '@/components/lists/QueryLabelView'
import { stylez, texts } from '@/res'

export const NoData = () => <QueryLabelView icon="no-data" text={texts.defaultNoData} style={stylez.bgWhite} />
