import { StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { KQButton } from '@/components/KQButton'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { useDebounced } from '@/components/useDebounced'
import { AppEvents, useAppEvent } from '@/core/appEvents'
import type { Navigation, ScreenProps } from '@/core/navigation'
import { CertificateAuditState, type MyCertificate, requestCredentialsList } from '@/core/requests/certificates'
import { useLoad } from '@/core/useLoad'
import { colors, dimensions, fontWeights, images } from '@/res'
import { WideButtonBar } from '../parts/WideButtonBar'
import { CertificateTile } from './CertificateTile'
import { pushToCertificateDetailsScreen } from './certificateDetailsRoute'
import { pushToCertificateListScreen } from './certificateListRoute'
import { getStatusByCode } from './certificateRules'
import { QUALIFICATION_CERTIFICATE } from './qualificationCertificateRoute'

/** The certificates that the advisor has handed in, with the state of their audit. */
function QualificationCertificateScreen({ navigation }: ScreenProps) {
  const { type, data, load, refresh } = useLoad(() => requestCredentialsList({ page: '1', rows: '100' }))
  // The server needs a moment until a new certificate is in its list.
  useAppEvent(AppEvents.onRefreshCredentialsList, useDebounced(refresh, 1000))

  const add = () => pushToCertificateListScreen(navigation)
  return (
    <Scaffold titleBar={{ title: '资格证书', bottomLine: true }}>
      <StatefulContainer type={type} onErrorPress={() => void load()}>
        {data?.length ? (
          <Certificates {...{ navigation, certificates: data }} onAdd={add} />
        ) : (
          <Invitation onAdd={add} />
        )}
      </StatefulContainer>
    </Scaffold>
  )
}

const Invitation = ({ onAdd }: { onAdd: () => void }) => (
  <View style={styles.invitation}>
    <Image source={images.icCertificationEmpty} resizeMode="contain" style={styles.picture} />
    <Text style={styles.title}>快来上传你的个人证书吧</Text>
    <Text style={styles.text}>通过审核后还可以在个人名片显示专属认证</Text>
    <KQButton gradient text="添加证书" style={styles.button} onPress={onAdd} />
  </View>
)

type CertificatesProps = { navigation: Navigation; certificates: MyCertificate[]; onAdd: () => void }

const Certificates = ({ navigation, certificates, onAdd }: CertificatesProps) => (
  <>
    <ScrollView contentContainerStyle={styles.tiles}>
      {certificates.map((certificate, index) => (
        <KQTouchableOpacity
          key={index}
          activeOpacity={0.8}
          onPress={() =>
            pushToCertificateDetailsScreen(navigation, {
              isNeedEdit: certificate.auditState === CertificateAuditState.Refused,
              listItem: certificate,
            })
          }
        >
          <CertificateTile certificate={certificate} width={WIDTH} note={getStatusByCode(certificate.auditState)} />
        </KQTouchableOpacity>
      ))}
    </ScrollView>
    <WideButtonBar text="添加证书" onPress={onAdd} />
  </>
)

const GAP = 15
const WIDTH = (dimensions.cw - GAP) / 2

const styles = StyleSheet.create({
  invitation: { flex: 1, justifyContent: 'center', alignItems: 'center', paddingBottom: 96 },
  picture: { width: 200, height: 160 },
  title: { marginTop: 16, fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  text: { marginTop: 8, marginBottom: 32, fontSize: 13, color: colors.contentLight },
  button: { borderRadius: 24 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: GAP, rowGap: 12, padding: dimensions.h },
})

export const STACK_CONFIG = { name: QUALIFICATION_CERTIFICATE, component: QualificationCertificateScreen }
