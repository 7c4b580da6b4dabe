import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { typedInGroups } from '@/components/groupedText'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { SimpleInput } from '@/components/SimpleInput'
import { formatMobilePhone } from '@/platform/formatters'
import { colors, dimensions } from '@/res'
import { MAX_NAME_LENGTH } from '../nameCharacters'
import { VQSex } from '../planningCodes'
import { type Profile, profileName } from './profile'

type ProfileFieldsProps = {
  profile: Profile
  nameLabel?: string
  /** True when names may have any characters and any length. */
  anyName?: boolean
  hasPhone: boolean
  needsPhone?: boolean
  onChange: (part: Partial<Profile>) => void
  onSexPress: () => void
}

export function ProfileFields({
  profile,
  nameLabel = '好友姓名',
  anyName = false,
  hasPhone,
  needsPhone = false,
  onChange,
  onSexPress,
}: ProfileFieldsProps) {
  const { name, phone, sex, isFixed } = profile
  return (
    <View style={styles.rows}>
      <Row label={nameLabel}>
        <SimpleInput
          {...fieldProps}
          accessibilityLabel={nameLabel}
          placeholder="请输入"
          value={name}
          editable={!isFixed}
          maxLength={anyName ? undefined : MAX_NAME_LENGTH}
          onChangeText={(text) => onChange({ name: anyName ? text : profileName(name, text) })}
        />
      </Row>
      {hasPhone && (
        <Row label="手机号码">
          <SimpleInput
            {...fieldProps}
            accessibilityLabel="手机号码"
            placeholder={needsPhone ? '请输入' : '请输入(选填)'}
            value={phone}
            editable={!isFixed}
            keyboardType="number-pad"
            maxLength={13}
            onChangeText={(text) => onChange({ phone: formatMobilePhone(typedInGroups(phone, text)) })}
          />
        </Row>
      )}
      <KQTouchableOpacity onPress={onSexPress}>
        <Row label="性别">
          <Text style={[styles.value, sex === null && styles.hint]}>
            {sex === null ? '选择' : sex === VQSex.man ? '男' : '女'}
          </Text>
        </Row>
      </KQTouchableOpacity>
    </View>
  )
}

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    {children}
  </View>
)

const styles = StyleSheet.create({
  rows: { gap: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: dimensions.cw,
    height: 52,
    paddingHorizontal: 16,
    borderRadius: 4,
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
  label: { fontSize: 18, color: colors.white },
  field: { flex: 1, marginLeft: 12 },
  value: { flex: 1, fontSize: 18, textAlign: 'right', color: colors.white },
  hint: { color: colors.placeholderWhite },
})

const fieldProps = {
  hideClear: true,
  returnKeyType: 'done',
  selectionColor: colors.white,
  placeholderTextColor: colors.placeholderWhite,
  style: styles.field,
  inputStyle: styles.value,
} as const
