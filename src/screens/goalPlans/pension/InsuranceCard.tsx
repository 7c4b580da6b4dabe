import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Text } from '@/components/basics'
import { Cell } from '@/components/Cell'
import { PopoTip, type PopoTipHandle } from '@/components/dialogs/PopoTip'
import { fadeNextChange } from '@/components/fadeNextChange'
import type { PensionNeeds } from '@/core/requests/pensionPlans'
import { inputFilter } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { useToday } from '@/platform/useNow'
import { images } from '@/res'
import { InputCell } from '@/screens/planning/widgets/InputCell'
import { VQSelectRadius } from '@/screens/planning/widgets/VQSelectRadius'
import { FieldCard } from '../inputs/FieldCard'
import { PickerCell } from '../inputs/PickerCell'
import { provinces, workAgeFault } from './pensionNeeds'

type InsuranceCardProps = {
  needs: PensionNeeds
  onChange: (part: Partial<PensionNeeds>) => void
  /** Called when something is chosen or a field is left, so that the gap can be worked out anew. */
  onSettled: () => void
}

/** The member's social insurance and the answers on which the state's pension depends. */
export function InsuranceCard({ needs, onChange, onSettled }: InsuranceCardProps) {
  const tip = useRef<PopoTipHandle>(null)
  const rateTitle = useRef<Text>(null)
  const today = useToday()
  const isInsured = needs.socialInsurance === '1'
  const settle = (part: Partial<PensionNeeds> = {}) => {
    onChange(part)
    onSettled()
  }
  /** Empties the field and shows the message if there is a fault. */
  const check = (fault: string | null, emptied: Partial<PensionNeeds>) => {
    if (fault) nativeToast(fault)
    settle(fault ? emptied : {})
  }
  const insure = (socialInsurance: string) => {
    fadeNextChange()
    settle({ socialInsurance })
  }
  const province = provinces.findIndex(({ code }) => code === needs.socialInsuranceProvinceCode)

  return (
    <>
      <FieldCard style={styles.card}>
        <Cell
          title="有无社保"
          valueElement={
            <View style={styles.options}>
              <VQSelectRadius text="有" isSelected={isInsured} onSelected={() => insure('1')} />
              <VQSelectRadius text="无" isSelected={!isInsured} onSelected={() => insure('0')} />
            </View>
          }
        />
        {isInsured && (
          <PickerCell
            title="社保所在地"
            valueText={provinces[province]?.province ?? ''}
            rows={provinces.map((place) => place.province)}
            selectedIndex={province}
            onPick={(index) => index !== province && settle({ socialInsuranceProvinceCode: provinces[index]!.code })}
          />
        )}
        {isInsured && (
          <InputCell
            title="开始工作年龄"
            value={needs.inFirstWorkAge}
            unit="岁"
            maxLength={2}
            onChangeText={(text) => onChange({ inFirstWorkAge: inputFilter(text) })}
            onCommit={(age) => check(workAgeFault(needs, age, today), { inFirstWorkAge: '' })}
          />
        )}
        {isInsured && (
          <InputCell
            title="当前月工资"
            value={needs.inMonthIncome}
            unit="元"
            onChangeText={(text) => onChange({ inMonthIncome: inputFilter(text) })}
            onCommit={(wage) =>
              check(wage && Number(wage) < 1000 ? '工资低于1000无法进行测算' : null, { inMonthIncome: '' })
            }
          />
        )}
        {isInsured && (
          <PickerCell
            title="工资增长率"
            titleIcon={images.icVqInfo}
            refText={rateTitle}
            onTitleIconPress={() => tip.current?.show({ ...RATE_TIP, refBase: rateTitle })}
            valueText={`${needs.inSalaryRate}%`}
            rows={rates.map((rate) => `${rate}%`)}
            selectedIndex={Number(needs.inSalaryRate)}
            onPick={(rate) => String(rate) !== needs.inSalaryRate && settle({ inSalaryRate: String(rate) })}
          />
        )}
      </FieldCard>
      <PopoTip ref={tip} />
    </>
  )
}

const rates = Array.from({ length: 21 }, (_, rate) => rate)
const RATE_TIP = {
  text: '提示：结合当前月收入和通货膨胀率，建议将工资增长率设置为5%，您可以根据实际情况进行修改',
  width: 300,
  height: 130,
}

const styles = StyleSheet.create({
  card: { marginTop: 20 },
  options: { flexDirection: 'row', gap: 28 },
})
