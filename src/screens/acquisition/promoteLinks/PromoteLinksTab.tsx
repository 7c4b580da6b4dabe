/*
 * Lists the activities that the advisor can pass on, and opens each in one of two ways, decided by
 * its place and not by its data. The row at `INVITATION` leads to the native screen with the QR
 * code, and the others open as web pages that receive the advisor's code and name. The list waits
 * for the promotions alone; the activity's id and the user are read with defaults, so they don't
 * hold it up.
 */
import { FlatList, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { QueryListContainer } from '@/components/lists/QueryListContainer'
import { KQImage } from '@/components/media/KQImage'
import { serverUrl } from '@/components/serverUrl'
import type { Navigation } from '@/core/navigation'
import { type FundPromo, useQueryFundPromoList, useQueryPromoActivity } from '@/core/requests/promotions'
import { useRootSelector, useUser } from '@/core/store/hooks'
import { colors, dimensions, fontWeights, images, stylez } from '@/res'
import { pushToPromoteLinkWeb } from '@/web/fixedPages'
import { pushToFriendInviteQRCodeScreen } from './promoteLinksRoute'

/** The invitation card always has this place in the list. */
const INVITATION = 1

/** The company's activities, shared with the advisor's own code. */
export function PromoteLinksRoute({ navigation }: { navigation: Navigation }) {
  const promotions = useQueryFundPromoList()
  // The default covers only a missing value, such as before the reply has come. A null passes
  // through here and becomes undefined in `open`.
  const { data: activityId = '' } = useQueryPromoActivity()
  const domain = useRootSelector((state) => state.domains.ovlDomain)
  // Without a user both values are empty strings, so the code below needs no checks.
  const { promoCode = '', displayName: name = '' } = useUser() ?? {}

  // `index` must be the place in `data.rows` as the server sent them. Sorting or filtering the
  // rows before they are drawn would put another activity at place 1 and open the invitation for
  // it.
  const open = ({ url, title, content, imgUrl }: FundPromo, index: number) => {
    if (index === INVITATION) return pushToFriendInviteQRCodeScreen(navigation, { promoCode, userName: name })
    // The page and the picture for sharing come as paths and are both resolved against the same
    // domain. Title, text and picture go along so that the web page can be shared with them.
    pushToPromoteLinkWeb(navigation, {
      url: serverUrl(url, domain),
      activityId: activityId ?? undefined,
      promoCode,
      name,
      shareTitle: title,
      shareDesc: content,
      shareImgUrl: serverUrl(imgUrl, domain),
    })
  }
  return (
    <QueryListContainer
      style={stylez.flex1}
      result={promotions}
      isEmpty={({ rows }) => rows.length === 0}
      renderContent={({ data, refreshControl }) => (
        <FlatList
          data={data.rows}
          refreshControl={refreshControl}
          keyExtractor={({ id }) => id}
          contentContainerStyle={styles.list}
          renderItem={({ item, index }) => <PromoteLinkView promo={item} onPress={() => open(item, index)} />}
        />
      )}
    />
  )
}

/**
 * The invitation gets the same card as the other rows, so nothing here shows that it opens a
 * different screen. Title and text are cut after one and three lines, which keeps the cards of
 * long activities at a similar height.
 */
const PromoteLinkView = ({ promo, onPress }: { promo: FundPromo; onPress: () => void }) => (
  <KQTouchableOpacity activeOpacity={0.6} style={styles.card} onPress={onPress}>
    <View style={styles.head}>
      <Text numberOfLines={1} style={styles.title}>
        {promo.title}
      </Text>
      <Text style={styles.badge}>官方活动</Text>
    </View>
    <View style={styles.body}>
      <KQImage path={promo.typeImg} emptySource={images.icPlaceholderBanner} style={styles.picture} />
      <Text numberOfLines={3} style={styles.text}>
        {promo.content}
      </Text>
    </View>
  </KQTouchableOpacity>
)

/**
 * The badge is a text with a ground of its own; `overflow: 'hidden'` is needed for iOS to clip
 * that ground to the rounded corners.
 */
const styles = StyleSheet.create({
  list: { gap: 12, paddingVertical: 12, paddingHorizontal: dimensions.h },
  card: { paddingHorizontal: 16, borderRadius: 12, backgroundColor: colors.white },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 48,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.line,
  },
  title: { flex: 1, fontSize: 16, fontWeight: fontWeights.Semibold, color: colors.title },
  badge: {
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 11,
    color: colors.primary,
    backgroundColor: '#F6ECD4',
  },
  body: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14 },
  picture: { width: 72, height: 72, borderRadius: 8 },
  text: { flex: 1, fontSize: 14, lineHeight: 21, color: colors.contentLight },
})
