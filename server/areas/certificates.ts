/*
 * Shows the catalogue and the filed certificates of the calling advisor, and files new ones after
 * translating the uploaded documents.
 */
import { type Area, ok, readJson, refuse } from '../area'
import { fileCertificate, showCatalogue, showCertificates } from '../data/certificates'

type SentDocument = { credentialsCode: string; credentialsNum: string; credentialsDate: string; localPath: string }

/** The certificates of advisors. */
export const area: Area = {
  rest: {
    '/wd/TPlannerCredentialsTreeController/getTree': ({ advisor }) => ok(showCatalogue(advisor)),
    '/wd/TPlannerCredentialsFileController/getMyCredentialsList': ({ advisor }) => ok(showCertificates(advisor)),
    '/wd/TPlannerCredentialsFileController/upload': ({ advisor, params }) => {
      // The list arrives as JSON text within the parameters; its fields are renamed to those
      // fileCertificate takes.
      const documents = readJson<SentDocument[]>(params.credentialsList).map((document) => ({
        code: document.credentialsCode,
        number: document.credentialsNum,
        date: document.credentialsDate,
        picture: document.localPath,
      }))
      // The result must be checked, or a rejected certificate would be answered with ok.
      if (!fileCertificate(advisor, params.credentialsCode, documents)) refuse('证书资料不完整')
      return ok()
    },
  },
}
