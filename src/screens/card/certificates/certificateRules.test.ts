import type { DocumentEntry } from '@/core/requests/certificates'
import { handleIsCanCommit, initUploadParams, isAllOnFile, toHandIn } from './certificateRules'

const empty = { credentialsNum: '', credentialsDate: '', localPath: '' }
const full = { credentialsNum: '1', credentialsDate: '2030-05-10', localPath: '/a' }
const entry = (credentialsCode: string, ifNeedTest: string, filled: object, ifUpload = '0') =>
  ({ credentialsCode, credentialsName: '', ifNeedTest, ifUpload, ...filled }) as DocumentEntry

test.each([
  ['the needed one is filled in', [entry('a', '1', full), entry('b', '0', empty)], true, ['a']],
  ['a needed one lacks its photo', [entry('a', '1', { ...full, localPath: '' })], false, ['a']],
  [
    'one that may be left out is half filled in',
    [entry('b', '0', { ...empty, localPath: '/b' }), entry('a', '1', full)],
    true,
    ['a'],
  ],
  [
    'the needed one is on file and another is to come',
    [entry('a', '1', full, '1'), entry('b', '0', empty)],
    false,
    ['a'],
  ],
  [
    'the needed one is on file without its date',
    [entry('a', '1', { ...full, credentialsDate: '' }, '1'), entry('b', '0', full)],
    true,
    ['a', 'b'],
  ],
  ['that other one is filled in', [entry('a', '1', full, '1'), entry('b', '0', full)], true, ['a', 'b']],
])('a certificate of which %s', (_case, entries, isReady, codes) => {
  expect(handleIsCanCommit(entries)).toBe(isReady)
  expect(toHandIn(entries).map(({ credentialsCode }) => credentialsCode)).toEqual(codes)
})

test('what is on file comes filled in, and what may be left out stands last', () => {
  const document = { credentialsName: '', credentialsNum: '1', credentialsDate: '2030-05-10', romoteUrl: '/a' }
  const entries = initUploadParams({
    credentialsCode: '',
    credentialsName: '',
    ifUpload: '1',
    level3List: [
      { ...document, credentialsCode: 'b', ifNeedTest: '0', ifUpload: '0' },
      { ...document, credentialsCode: 'a', ifNeedTest: '', ifUpload: '1' },
    ],
  })
  expect(entries).toMatchObject([
    { credentialsCode: 'a', ifNeedTest: '1', ...full },
    { credentialsCode: 'b', ifNeedTest: '0', ...empty },
  ])
  expect(isAllOnFile(entries)).toBe(false)
})
