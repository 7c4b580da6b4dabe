/*
 * Asks for the details of each family member in the second of five steps. The members from step
 * one become local state, which a draft can restore and each edit replaces with a changed copy.
 * Birthdays go through a single date picker shared by all cards, so the person it was opened for
 * is remembered until the date comes back. The next button sends the whole family and, once the
 * server has answered, passes its answer and the people on to the following step.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Cell } from '@/components/Cell'
import { KQCard } from '@/components/KQCard'
import { PickerDateModal, type PickerDateModalHandle } from '@/components/pickers/PickerDateModal'
import type { PickedDate } from '@/components/pickers/pickedDate'
import { generateSecurityProgrammerStepTwo } from '@/core/requests/insurance'
import type { InsurancePlanMember } from '@/core/requests/securityPlan'
import { useSend } from '@/core/useSend'
import { parseDateStrToSelectedDate } from '@/platform/dates'
import { nativeToast } from '@/platform/host'
import { trackVqInsuranceMemberInfoView } from '@/platform/trackers'
import { useNow } from '@/platform/useNow'
import { dimensions } from '@/res'
import { plansOf } from '@/screens/planning/plansOf'
import { QuestionPage } from '@/screens/planning/widgets/QuestionPage'
import { rowStyle } from '@/screens/planning/widgets/rowStyle'
import { VQButton } from '@/screens/planning/widgets/VQButton'
import { VQSelectRadius } from '@/screens/planning/widgets/VQSelectRadius'
import { VQTextInput } from '@/screens/planning/widgets/VQTextInput'
import { type Drafts, useDraft } from './drafts'
import { isOfAge, type Person, restorePerson, SELF, toPerson } from './family'

type Family = Awaited<ReturnType<typeof generateSecurityProgrammerStepTwo>>

type CustomerBaseInfoFragmentProps = {
  stepOneData: { customerId: string; insurancePlanId: string; memberList: InsurancePlanMember[] }
  drafts: Drafts
  onNextStepPress: (family: Family, people: Person[]) => void
}

/** The names and birthdays of the family, and who has social insurance. */
export function CustomerBaseInfoFragment({ stepOneData, drafts, onNextStepPress }: CustomerBaseInfoFragmentProps) {
  const { customerId, insurancePlanId, memberList } = stepOneData
  // Built once, when the page mounts; a later change of stepOneData wouldn't reach the cards.
  const [people, setPeople] = useState(() => memberList.map(toPerson))
  /** The member for whom the date picker is open. */
  const [born, setBorn] = useState<Person | null>(null)
  const datePicker = useRef<PickerDateModalHandle>(null)
  useEffect(() => trackVqInsuranceMemberInfoView(), [])
  // The draft is laid over the members known now, person by person, so it can't add a member or
  // remove one.
  useDraft(drafts, 'members', people, (draft) =>
    setPeople((known) => known.map((person) => restorePerson(person, draft))),
  )

  // The member type serves as the id, so it must be unique within the family. Working from the
  // latest state keeps two quick edits from overwriting each other, and the other people stay the
  // same objects.
  const change = (type: string, part: Partial<Person>) =>
    setPeople((known) => known.map((person) => (person.memberType === type ? { ...person, ...part } : person)))
  // The two steps belong together: the picker takes its starting date from the person set here,
  // and the picked date is written to that same person.
  const askBirthday = (person: Person) => {
    setBorn(person)
    datePicker.current?.show()
  }
  const now = useNow()
  const pickBirthday = ({ year, dateStr }: PickedDate) => {
    // Before a card has asked for a date there is nobody to write it to.
    if (!born) return
    // Only the customer has to be of age, children may have any birthday. The check compares years
    // alone, and a refused date leaves the earlier birthday in place.
    if (born.memberType === SELF && !isOfAge(year, now.getFullYear())) return nativeToast('本人的生日需要18岁以上')
    change(born.memberType, { birthday: dateStr })
  }
  const send = useSend(people, plansOf(customerId))
  // The whole list is sent as JSON text in one field. The people handed on are those of the same
  // render as the answers, so the next step gets what was sent even if a card is edited meanwhile.
  const next = () => {
    const answers = { customerId, insurancePlanId, customerMembers: JSON.stringify(people) }
    send(
      '加载中...',
      () => generateSecurityProgrammerStepTwo(answers),
      (family) => onNextStepPress(family, people),
    )
  }
  // The picker stands once beside the page instead of once in each card. It offers the last
  // hundred years up to the current one, which in 2024 means 1924 to 2024. Until a card is tapped,
  // born is null and the parser gets undefined with the current time.
  return (
    <>
      <QuestionPage title="请输入好友基本信息">
        {people.map((person) => (
          <PersonCard
            key={person.memberType}
            person={person}
            onChange={(part) => change(person.memberType, part)}
            onBirthdayPress={() => askBirthday(person)}
          />
        ))}
        <VQButton type="gradient" text="下一步(2/5)" style={styles.next} onPress={next} />
      </QuestionPage>
      <PickerDateModal
        ref={datePicker}
        pickerConfigs={{
          ...parseDateStrToSelectedDate(born?.birthday, now),
          yearStart: now.getFullYear() - 100,
          yearEnd: now.getFullYear(),
        }}
        onRightPress={pickBirthday}
      />
    </>
  )
}

type PersonCardProps = { person: Person; onChange: (part: Partial<Person>) => void; onBirthdayPress: () => void }

/**
 * Keeps no state: each edit goes up as the changed part only, for the parent to merge. The
 * customer's own name is shown but can't be edited. Social insurance is '1' for yes and '0' for
 * no, and any other value leaves both options unselected, so an open question is visible as such.
 */
function PersonCard({ person, onChange, onBirthdayPress }: PersonCardProps) {
  const { memberName, memberType, birthday, socialInsurance } = person
  return (
    <KQCard style={styles.card}>
      <VQTextInput
        accessibilityLabel="姓名"
        placeholder="请输入"
        returnKeyType="done"
        canEdit={memberType !== SELF}
        value={memberName}
        onChangeText={(text) => onChange({ memberName: text })}
        style={styles.name}
      />
      <Cell style={rowStyle} title="出生日期" valueText={birthday} showArrow onPress={onBirthdayPress} />
      <Cell
        style={rowStyle}
        title="有无社保"
        valueElement={
          <View style={styles.answers}>
            <VQSelectRadius
              text="有"
              isSelected={socialInsurance === '1'}
              onSelected={() => onChange({ socialInsurance: '1' })}
            />
            <VQSelectRadius
              text="无"
              isSelected={socialInsurance === '0'}
              onSelected={() => onChange({ socialInsurance: '0' })}
            />
          </View>
        }
      />
    </KQCard>
  )
}

const styles = StyleSheet.create({
  card: { marginBottom: 12 },
  name: { height: 56, paddingHorizontal: dimensions.h },
  answers: { flexDirection: 'row', gap: 24 },
  next: { marginTop: 18 },
})
