import { StyleSheet, View } from 'react-native'
import { Image } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import type { PersonInfo } from '@/core/requests/personalCard'
import { colors, dimensions, images } from '@/res'
import { CertificateTile } from '../certificates/CertificateTile'
import { pushToQualificationCertificateScreen } from '../certificates/qualificationCertificateRoute'
import { ShownSwitch } from '../parts/ShownSwitch'
import { CardSection } from './CardSection'

type CardCertificatesProps = {
  navigation: Navigation
  card: PersonInfo
  isEditing: boolean
  onFlagChange: (flag: '0' | '1') => void
}

export function CardCertificates({ navigation, card, isEditing, onFlagChange }: CardCertificatesProps) {
  const { CREDENTIALS_HIDE: flag, credentialsList: certificates } = card
  if (!isEditing && (flag !== '1' || certificates.length === 0)) return null
  return (
    <CardSection
      title="专业证书"
      control={isEditing && <ShownSwitch label="专业证书" flag={flag} onChange={onFlagChange} />}
    >
      <View style={styles.tiles}>
        {certificates.map((certificate, index) => (
          <CertificateTile key={index} certificate={certificate} width={WIDTH} />
        ))}
        {isEditing && (
          <KQTouchableOpacity
            activeOpacity={0.6}
            accessibilityLabel="添加证书"
            style={styles.add}
            onPress={() => pushToQualificationCertificateScreen(navigation)}
          >
            <Image source={images.icAdd} style={styles.plus} />
          </KQTouchableOpacity>
        )}
      </View>
    </CardSection>
  )
}

const GAP = 5
const WIDTH = Math.floor((dimensions.cw - 2 * GAP) / 3) // on some phones, three exact thirds don't fit in a line

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  add: {
    width: WIDTH,
    height: WIDTH * 0.75,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: colors.background,
  },
  plus: { width: 24, height: 24 },
})
