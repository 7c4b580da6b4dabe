/*
 * Draws the advisor's card: a round picture, then the name with an optional star badge, a line
 * with position and phone, and a button to the personal card screen. It keeps no state of its own.
 * headPicture and personTexts accept a null personInfo, so the card can be drawn before the data
 * has arrived. A tap on the badge goes back to the parent through onStarPress, while the button
 * navigates by itself.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQImage } from '@/components/media/KQImage'
import type { Navigation } from '@/core/navigation'
import type { PersonInfo } from '@/core/requests/personalCard'
import { colors, dimensions, fontWeights, images } from '@/res'
import { pushToPersonalCardScreen } from '@/screens/card/card/personalCardRoute'
import { generateCurrentStarVipIcon } from '@/screens/star/star/starGrade'
import { headPicture } from './headAvatar'
import { personTexts } from './mineTexts'

type ProfileCardProps = {
  navigation: Navigation
  personInfo: PersonInfo | null
  /** Undefined until the grade is loaded; no badge is shown then. */
  currentStar?: string
  onStarPress: () => void
  /**
   * Points to the plain View around the badge image. It stays null while currentStar is undefined,
   * since the badge isn't mounted then. That View sets collapsable to false because Android may
   * otherwise flatten it away and leave the ref without a native view.
   */
  badgeRef: Ref<View>
}

export function ProfileCard(props: ProfileCardProps) {
  const { navigation, personInfo, currentStar, onStarPress, badgeRef } = props
  const { name, work } = personTexts(personInfo)
  // Computed on each render, even for an undefined star, but used only behind the check on
  // currentStar below.
  const badge = generateCurrentStarVipIcon(currentStar)
  return (
    <View style={styles.card}>
      <KQImage path={headPicture(personInfo)} style={styles.avatar} />
      <View style={styles.texts}>
        <View style={styles.nameLine}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {currentStar !== undefined && (
            <KQTouchableOpacity accessibilityLabel="星级财富顾问" hitSlop={dimensions.hitSlop} onPress={onStarPress}>
              <View ref={badgeRef} collapsable={false}>
                <Image source={badge.source} style={{ width: badge.width, height: BADGE_HEIGHT }} />
              </View>
            </KQTouchableOpacity>
          )}
        </View>
        <Text numberOfLines={1} style={styles.work}>
          {work}
        </Text>
        <KQTouchableOpacity style={styles.button} onPress={() => pushToPersonalCardScreen(navigation)}>
          <Text style={styles.buttonText}>个人名片</Text>
          <Image source={images.icArrowRight} style={styles.buttonArrow} />
        </KQTouchableOpacity>
      </View>
    </View>
  )
}

const BADGE_HEIGHT = 19
/**
 * Gives both sides and, halved, the corner radius, so the picture stays a circle when this
 * changes.
 */
const AVATAR = 68
/**
 * Keeps the ratio 351 to 121 at each content width: a cw of 351 gives 121, one of 702 gives 242.
 * The card's own style has flex: 1 and no height.
 */
export const CARD_HEIGHT = (dimensions.cw * 121) / 351

const styles = StyleSheet.create({
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 18,
    paddingRight: 12,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2, backgroundColor: colors.background },
  texts: { flex: 1, height: 86, marginLeft: 18 },
  nameLine: { flexDirection: 'row', alignItems: 'center', height: 28 },
  name: { flexShrink: 1, marginRight: 8, fontSize: 20, fontWeight: fontWeights.Bold, color: colors.title },
  work: { height: 18, marginTop: 4, fontSize: 13, lineHeight: 18, color: colors.contentLight },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: 87,
    height: 26,
    marginTop: 10,
    borderRadius: 13,
    borderWidth: 1,
    borderColor: colors.gold,
  },
  buttonText: { fontSize: 13, color: colors.gold },
  buttonArrow: { width: 14, height: 14, marginRight: -4, tintColor: colors.gold },
})
