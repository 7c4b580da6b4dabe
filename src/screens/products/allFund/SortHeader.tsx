/*
 * Puts column titles above a list and lets the user choose the period by which it is sorted.
 * Whether the panel is open is kept here, while the chosen period belongs to the parent: a choice
 * goes up through onOrderTypeChange and comes back as orderType, which sets the title, the marked
 * choice and the figures in the rows. The money-market tab gets a plain title in place of the
 * button, as it has no periods.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { ChoiceList } from '@/components/ChoiceList'
import { Divider } from '@/components/Divider'
import { DropDownArea } from '@/components/DropDownArea'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, images } from '@/res'
import { columns } from './FundRow'
import { type FundTab, isMoneyTab, ORDERTYPE_TEXTS } from './fundTabs'

type SortHeaderProps = {
  tab: FundTab
  orderType: number
  onOrderTypeChange: (orderType: number) => void
  /** The list under the header. */
  children: ReactNode
}

/** The titles of a list's columns. The last one opens the periods by which the list can be sorted. */
export function SortHeader({ tab, orderType, onOrderTypeChange, children }: SortHeaderProps) {
  const [isOpen, setIsOpen] = useState(false)
  const isMoney = isMoneyTab(tab)
  const close = () => setIsOpen(false)
  // The position in PERIODS is passed on unchanged as the order type. Choosing the fourth title,
  // for example, reports 3, which fundFigures reads as threeMonthGrowthRate.
  const choose = (position: number) => {
    close()
    onOrderTypeChange(position)
  }
  // An order type outside ORDERTYPE_TEXTS leaves the button's title empty instead of throwing.
  return (
    <View style={styles.box}>
      <View style={styles.header}>
        <Text style={[styles.text, styles.names]}>名称/代码</Text>
        <Text style={[styles.text, columns.value]}>{isMoney ? '每万份收益' : '最新净值'}</Text>
        {isMoney ? (
          <Text style={[styles.text, columns.rate]}>七日年化收益率</Text>
        ) : (
          <KQTouchableOpacity
            aria-expanded={isOpen}
            activeOpacity={0.6}
            wait={300}
            style={[columns.rate, styles.button]}
            onPress={() => setIsOpen(!isOpen)}
          >
            <Text numberOfLines={1} style={styles.text}>
              {ORDERTYPE_TEXTS[orderType]?.title}
            </Text>
            <Image source={isOpen ? images.icArrowDatePickerUp : images.icArrowDatePicker} style={styles.arrow} />
          </KQTouchableOpacity>
        )}
      </View>
      <Divider />
      <DropDownArea
        isShown={isOpen}
        onBackdropPress={close}
        choice={orderType}
        panel={<ChoiceList titles={PERIODS} chosen={orderType} onChoose={choose} />}
      >
        {children}
      </DropDownArea>
    </View>
  )
}

/**
 * Has to keep the order and the length of ORDERTYPE_TEXTS, because a position in this list is used
 * as an order type.
 */
const PERIODS = ORDERTYPE_TEXTS.map(({ title }) => title)

const styles = StyleSheet.create({
  box: { flex: 1, overflow: 'hidden' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 38,
    paddingHorizontal: dimensions.h,
    backgroundColor: colors.background,
  },
  text: { fontSize: 13, color: colors.content },
  names: { flex: 1 },
  button: { height: 38, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  arrow: { width: 8, height: 4, marginLeft: 4 },
})
