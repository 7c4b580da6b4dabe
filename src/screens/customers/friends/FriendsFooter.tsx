/*
 * Ends the friends list with what its state calls for: a picture when there are no rows, the
 * footer line for loading, errors and more rows, and a placeholder at the very bottom.
 */
import { StyleSheet } from 'react-native'
import { DefaultIcon } from '@/components/DefaultIcon'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { FooterView } from '@/components/lists/FooterView'
import { CustomBottomTabBarPlaceHolder } from '@/components/tabs/CustomBottomTabBarPlaceHolder'
import type { Friends } from './friendsState'

type FriendsFooterProps = { friends: Friends; onLoadMore: () => void; onRetry: () => void }

export function FriendsFooter({ friends, onLoadMore, onRetry }: FriendsFooterProps) {
  // A request that is set wins over the stored footer, so a retry after an error shows "loading"
  // and takes the error picture away.
  const type = friends.request ? 'loading' : friends.footer
  const isEmpty = friends.rows.length === 0
  return (
    <>
      {isEmpty && type === 'done' && <DefaultIcon type="no-data" style={styles.picture} />}
      {isEmpty && type === 'error' && (
        <KQTouchableOpacity onPress={onRetry}>
          <DefaultIcon type="no-network" style={styles.picture} />
        </KQTouchableOpacity>
      )}
      <FooterView type={type} isEmpty={isEmpty} onDragLoadMorePress={onLoadMore} onErrorPress={onRetry} />
      <CustomBottomTabBarPlaceHolder />
    </>
  )
}

const styles = StyleSheet.create({ picture: { alignSelf: 'center', marginTop: 32 } })
