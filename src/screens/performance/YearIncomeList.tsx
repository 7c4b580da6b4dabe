/*
 * Loads income page by page and shows it under year headings, below a header with this year's sum.
 * The list calls load, which asks the caller's requestPage, keeps the sum in state for the header
 * and hands the page back for the rows. The component never looks inside a month itself; it goes
 * through the caller's list function.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import type { IncomePage } from '@/core/requests/income'
import type { Figure } from '@/platform/money'
import { colors, dimensions } from '@/res'
import { IncomeHeaderView } from './IncomeHeaderView'
import { IncomeRow } from './IncomeRow'
import { type ListedMonth, type YearSection, yearSections } from './yearSections'

type YearIncomeListProps<Month> = {
  requestPage: (
    page: string,
    rows: string,
  ) => Promise<Pick<IncomePage<Month>, 'rows'> & { total: Figure; yearIncome: Figure }>
  /**
   * Its year decides the month's section and starts the row's key.
   */
  list: (month: Month) => ListedMonth
  onPress: (month: Month, name: string) => void
}

/** Months of income, grouped by year, below the sum of this year. */
export function YearIncomeList<Month>({ requestPage, list, onPress }: YearIncomeListProps<Month>) {
  // Stays null until the first reply, while the header may already be drawn.
  const [yearIncome, setYearIncome] = useState<Figure>(null)
  const load = async ({ pageToLoad, pageSize }: PageLoad) => {
    const page = await requestPage(String(pageToLoad), String(pageSize))
    // Each page brings the sum, so the latest reply wins.
    setYearIncome(page.yearIncome)
    return page
  }
  return (
    <LoadMoreList<Month, Month, YearSection<Month>>
      useSectionList
      onLoad={load}
      generateSections={(months) => yearSections(months, (month) => list(month).year)}
      renderSectionHeader={(info) => (info ? <Text style={styles.year}>{info.section.year}年</Text> : null)}
      renderSectionItem={({ item }) => {
        // A name of 3月 and a total of 100 read 3月服务费：100, and the same name goes to onPress.
        const { name, total } = list(item)
        return <IncomeRow text={`${name}服务费：${total}`} onPress={() => onPress(item, name)} />
      }}
      ItemSeparatorComponent={Divider}
      ListHeaderComponent={<IncomeHeaderView yearIncom={yearIncome} />}
      keyExtractor={(month, index) => `${list(month).year}${index}`}
    />
  )
}

const styles = StyleSheet.create({
  year: {
    height: 48,
    paddingHorizontal: dimensions.h,
    fontSize: 16,
    lineHeight: 48,
    color: '#999999',
    backgroundColor: colors.background,
  },
})
