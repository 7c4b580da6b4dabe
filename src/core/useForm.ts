import { useState } from 'react'
import { type PictureKind, type StoredPicture, uploadPicture } from './http/uploadPicture'
import { type Change, useSend } from './useSend'

/**
 * The state of a form with pictures, and its `useSend`:
 *
 *     const { form, setForm, addPicture, send } = useForm({ name: '', photo: '' })
 *     const choose = (file: string) => addPicture('avatar', file, ({ url }) => (form) => ({ ...form, photo: url }))
 *
 * A picture is uploaded as soon as it is chosen. If the form is sent before that has ended, it waits for the picture.
 */
export function useForm<Form>(opened: Form) {
  const [form, setForm] = useState(opened)
  const [uploads, setUploads] = useState<Promise<Change<Form>>[]>([])
  const send = useSend(form, undefined, uploads)

  const addPicture = (kind: PictureKind, fileUri: string, put: (picture: StoredPicture) => Change<Form>) =>
    uploadPicture(kind, fileUri, (picture) => {
      const upload = picture.then(put)
      setUploads((others) => [...others, upload])
      const end = () => setUploads((all) => all.filter((each) => each !== upload))
      return upload.then(setForm).finally(end)
    })
  return { form, setForm, addPicture, isUploading: uploads.length > 0, send }
}
