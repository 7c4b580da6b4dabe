import { useState } from 'react'
import type { CustomerFamilyAsset } from '@/core/requests/customerFamilyAsset'
import { accountOf } from '../accounts'
import { BalanceFinanceContent } from './BalanceFinanceContent'
import { ConfigAssetContent } from './ConfigAssetContent'
import { DiagnosisInstructions } from './DiagnosisInstructions'
import type { CategoryDiagnosisResult } from './diagnosisRules'
import { parseCarouselCardData } from './goalCards'
import { PerformanceContent } from './PerformanceContent'

type ContentViewProps = {
  categoryCode: string
  data: CustomerFamilyAsset
  parsedResult: CategoryDiagnosisResult
}

/** The goals of steady growth or returns, and advice on the chosen one. */
export function ContentView({ categoryCode, data, parsedResult }: ContentViewProps) {
  const { unAchievedData } = parseCarouselCardData(categoryCode, parsedResult)
  const [selectedIndex, setSelectedIndex] = useState(unAchievedData[0]?.index)
  return (
    <>
      {accountOf(data, categoryCode).total !== 0 && (
        <DiagnosisInstructions
          shelfCode={categoryCode}
          parsedResult={parsedResult}
          selectedIndex={selectedIndex}
          onPressCarouselItem={({ index }) => setSelectedIndex(index)}
        />
      )}
      {selectedIndex === 0 && (
        <ConfigAssetContent shelfCode={categoryCode} ratioInfo={data.financeAccountRatioInfoDTO} />
      )}
      {selectedIndex === 1 && <BalanceFinanceContent categoryCode={categoryCode} assetData={data} />}
      {selectedIndex === 2 && <PerformanceContent products={parsedResult.weakProducts} />}
    </>
  )
}
