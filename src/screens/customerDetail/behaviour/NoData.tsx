import { StyleSheet } from 'react-native'
import { EmptyView } from '@/components/lists/EmptyView'

export function NoData() {
  return <EmptyView isEmpty style={styles.block} />
}

const styles = StyleSheet.create({ block: { height: 300 } })
