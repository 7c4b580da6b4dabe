/*
 * Lays the advisor's privileges out in rows of cells and decides what a press on each one does.
 * The query's result goes through privilegeGrid, which yields rows of cells ready to draw, and
 * each cell passes itself to a single press handler. That handler opens a screen, explains a
 * locked privilege or hands the code to the parent. The footer leads to a web page with the rules.
 */
import { useNavigation } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { QueryResultView } from '@/components/lists/QueryResultView'
import type { Navigation } from '@/core/navigation'
import { PrivilegeCode, useQueryStarWealthPrivilege } from '@/core/requests/starAdvisor'
import { dismissAppDialog, showAppDialog } from '@/platform/overlay'
import { colors, dimensions, gradients, images } from '@/res'
import { pushToWebWithPathAndParams } from '@/web/fixedPages'
import { pushToKqSchoolGoldCoinScreen } from '../goldCoin/goldCoinRoute'
import { pushToTervaleHealthPackageScreen } from '../healthPackage/healthPackageRoute'
import { getStarWealthName } from '../star/starGrade'
import { TitleView } from '../star/TitleView'
import { type PrivilegeCell, privilegeGrid } from './privilegeGrid'

/** The privileges of the advisor's grade, and those of higher grades in grey. */
export function PlannerPrivilegeCard({ onGetPrivilege }: { onGetPrivilege: (code: PrivilegeCode) => void }) {
  const navigation = useNavigation<Navigation>()
  const privileges = useQueryStarWealthPrivilege()

  // The order of the tests matters. Health gifts and college gold come before the check for a
  // locked cell, so they open their screens even when grey. An inactive cell of any other kind
  // brings up the dialog. An active group award does nothing when pressed, while an inactive one
  // still tells which grade unlocks it. What remains is active and goes to onGetPrivilege, so the
  // parent never receives any of these three codes.
  const press = ({ privilegeCode, isActive, latestStar }: PrivilegeCell) => {
    // Gifts and coins of earlier years are there whatever the present grade brings.
    if (privilegeCode === PrivilegeCode.HealthGifts) pushToTervaleHealthPackageScreen(navigation)
    else if (privilegeCode === PrivilegeCode.CollegeGold) pushToKqSchoolGoldCoinScreen(navigation)
    else if (!isActive) tellLocked(latestStar)
    else if (privilegeCode !== PrivilegeCode.GroupAward) onGetPrivilege(privilegeCode)
  }
  return (
    <View style={styles.section}>
      <TitleView text="我的权益" />
      <QueryResultView
        result={privileges}
        renderContent={(criteria) => (
          <View style={styles.card}>
            {privilegeGrid(criteria).map((row, index) => (
              <View key={index} style={styles.row}>
                {row.map((cell) => (
                  <Cell key={cell.privilegeCode} cell={cell} onPress={() => press(cell)} />
                ))}
              </View>
            ))}
            <KQTouchableOpacity
              activeOpacity={0.6}
              style={styles.footer}
              onPress={() =>
                pushToWebWithPathAndParams(navigation, { pathAndParams: '/star/power', title: '权益说明' })
              }
            >
              <Text style={styles.footerText}>权益说明</Text>
            </KQTouchableOpacity>
          </View>
        )}
      />
    </View>
  )
}

/**
 * The star is turned into the name of its grade for the message. The dialog is closed by its
 * button, through dismissAppDialog; nothing else happens on confirmation.
 */
function tellLocked(latestStar: string) {
  showAppDialog({
    message: `您需要升到${getStarWealthName(latestStar)}以解锁该权益`,
    messageHorizontalAlignment: 'center',
    messageTextStyle: styles.lockMessage,
    isAlert: true,
    alertOptions: {
      alertButtonText: '确定',
      alertButtonTextStyle: { color: colors.primary },
      onAlertPress: dismissAppDialog,
    },
  })
}

/**
 * The whole cell is one touch target. What looks like a button below the title has no handler of
 * its own, so a press there counts as a press on the cell. The count and the button appear just
 * for active privileges; a locked cell keeps its icon and a paler title, and remains pressable so
 * that the dialog can explain it.
 */
const Cell = ({ cell, onPress }: { cell: PrivilegeCell; onPress: () => void }) => {
  const { title, icon, isActive, privilegeCount, button } = cell
  return (
    <KQTouchableOpacity activeOpacity={0.6} aria-label={title} style={styles.cell} onPress={onPress}>
      <View>
        <Image source={icon} style={styles.icon} />
        {isActive && privilegeCount && (
          <View style={styles.badge}>
            <Image source={images.icCfgwSubscript} style={styles.badgeGround} />
            <Text style={styles.badgeText}>{privilegeCount}</Text>
          </View>
        )}
      </View>
      <Text numberOfLines={1} style={[styles.title, isActive && styles.titleActive]}>
        {title}
      </Text>
      {isActive && buttons[button]}
    </KQTouchableOpacity>
  )
}

/**
 * A cell takes a third of the card's width and the rows don't wrap, so a row has room for three
 * cells; a fourth would run over the edge. The badge starts at 33 on an icon 50 wide and is 35
 * wide itself, so it sticks out 18 to the right without shifting the centred icon. The three
 * buttons share one size, which keeps active cells equally high.
 */
const styles = StyleSheet.create({
  section: { marginTop: 40, marginHorizontal: dimensions.h },
  card: { marginTop: 14, paddingTop: 40, borderRadius: 8, backgroundColor: colors.white },
  row: { flexDirection: 'row', marginBottom: 30 },
  cell: { width: dimensions.cw / 3, alignItems: 'center' },
  icon: { width: 50, height: 50, marginBottom: 8 },
  badge: { position: 'absolute', top: 0, left: 33, width: 35, height: 16, alignItems: 'center' },
  badgeGround: { position: 'absolute', width: 35, height: 16 },
  badgeText: { fontSize: 10, lineHeight: 12, color: colors.white },
  title: { fontSize: 13, color: colors.content },
  titleActive: { color: colors.title },
  button: { width: 60, height: 22, marginTop: 5, justifyContent: 'center', alignItems: 'center', borderRadius: 11 },
  owned: { fontSize: 12, color: colors.contentLight },
  claim: { fontSize: 13, color: colors.white },
  open: { fontSize: 13, color: colors.gold },
  footer: {
    height: 44,
    marginTop: 10,
    justifyContent: 'center',
    alignItems: 'center',
    borderTopWidth: dimensions.hair,
    borderTopColor: '#F2F2F2',
  },
  footerText: { fontSize: 14, color: colors.gold },
  lockMessage: { lineHeight: 24, textAlign: 'center' },
})

/**
 * These elements are created once, when the module loads, and read the styles right then, so this
 * constant must stay below them. Cell can stand above both because it looks a button up when it
 * renders. The keys have to match the values that a cell's button can take.
 */
const buttons = {
  owned: (
    <View style={styles.button}>
      <Text style={styles.owned}>已获得</Text>
    </View>
  ),
  claim: (
    <LinearGradient colors={gradients.primary} start={{ x: 0, y: 1 }} end={{ x: 1, y: 0 }} style={styles.button}>
      <Text style={styles.claim}>领取</Text>
    </LinearGradient>
  ),
  open: (
    <View style={styles.button}>
      <Text style={styles.open}>{'获取 >'}</Text>
    </View>
  ),
}
