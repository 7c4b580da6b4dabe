import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { SortableGrid } from '@/components/SortableGrid'
import { cellPlace } from '@/components/sortableCells'
import { hapticSoft } from '@/platform/haptics'
import { colors, dimensions, fontWeights } from '@/res'
import { AB_ITEM_SIZE, HomeApplicationButton } from './HomeApplicationButton'
import { getToolEntryConfig, TOOL_ENTRYS_NUM } from './toolEntries'

const LAYOUT = { columns: 4, width: AB_ITEM_SIZE, height: AB_ITEM_SIZE, gap: dimensions.h }
const SLOTS = Array.from({ length: TOOL_ENTRYS_NUM }, (_, index) => cellPlace(index, LAYOUT))

type HomeApplicationPanelProps = {
  codes: string[]
  isEditing: boolean
  onDataChange: (codes: string[]) => void
  onRemovePress: (code: string) => void
  onToolEntryPress: (code: string) => void
}

/** The tools of the home tab, where they can be put in order. */
export function HomeApplicationPanel({
  codes,
  isEditing,
  onDataChange,
  onRemovePress,
  onToolEntryPress,
}: HomeApplicationPanelProps) {
  const renderTool = (code: string) => {
    const tool = getToolEntryConfig(code)
    return (
      tool && (
        <HomeApplicationButton
          icon={tool.icon}
          text={tool.text}
          isEditing={isEditing}
          onPress={() => onToolEntryPress(code)}
          onRemovePress={() => onRemovePress(code)}
        />
      )
    )
  }
  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          首页
        </Text>
        {isEditing && <Text style={styles.hint}>长按拖拽调整顺序</Text>}
      </View>
      <View style={styles.grid}>
        {SLOTS.map(({ x, y }) => (
          <View
            key={`${x} ${y}`}
            style={[styles.slot, { left: x, top: y, borderColor: isEditing ? colors.disable : colors.transparent }]}
          />
        ))}
        <SortableGrid
          items={codes}
          keyOf={itself}
          renderItem={renderTool}
          layout={LAYOUT}
          isSortable={isEditing}
          onDragStart={hapticSoft}
          onSort={onDataChange}
        />
      </View>
      {isEditing && (
        <View style={styles.caption}>
          <View style={styles.line} />
          <Text style={styles.captionText}>以上应用展示在首页</Text>
          <View style={styles.line} />
        </View>
      )}
    </View>
  )
}

const itself = (code: string) => code

const styles = StyleSheet.create({
  panel: { paddingBottom: 8, backgroundColor: colors.white },
  head: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingHorizontal: dimensions.h,
    paddingTop: 16,
    paddingBottom: 12,
  },
  title: { fontSize: 16, fontWeight: fontWeights.Bold, color: colors.title },
  hint: { fontSize: 13, color: colors.subtitle },
  // Room for all slots, also for those that are empty.
  grid: { width: dimensions.sw - dimensions.h, marginLeft: dimensions.h, minHeight: 2 * (AB_ITEM_SIZE + dimensions.h) },
  slot: {
    position: 'absolute',
    width: AB_ITEM_SIZE - 1,
    height: AB_ITEM_SIZE - 1,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 4,
  },
  caption: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 8, paddingBottom: 8 },
  line: { width: 30, height: dimensions.hair, backgroundColor: colors.disable },
  captionText: { fontSize: 12, color: colors.subtitle },
})
