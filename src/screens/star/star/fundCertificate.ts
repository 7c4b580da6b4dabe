/*
 * Searches the certificate tree by its Chinese names, first the category by its exact name and
 * then the certificate by a part of its name. If either is absent, nothing happens, not even a
 * toast.
 */
import type { Navigation } from '@/core/navigation'
import type { CertificateTree } from '@/core/requests/certificates'
import { nativeToast } from '@/platform/host'
import { pushToCertificateUpLoadScreen } from '@/screens/card/certificates/certificateUpLoadRoute'

/** Opens the upload of the fund certificate, unless it has been uploaded. */
export function certify(navigation: Navigation, tree: CertificateTree) {
  const category = tree.level1List.find(({ credentialsName }) => credentialsName === '从业资格类证书')
  const certificate = category?.level2List.find(({ credentialsName }) => credentialsName.includes('基金从业'))
  if (!certificate) return
  if (certificate.ifUpload === '1') nativeToast(`${certificate.credentialsName}已上传`)
  else pushToCertificateUpLoadScreen(navigation, { level2List: certificate })
}
