import { openSqlDatabase } from '@/platform/sql'
import { initDB, loadHistoryFormTable } from './assistantHistory'
import { getUser } from './session/user'

jest.mock('@/platform/sql')
jest.mock('./session/user')

test('a damaged message hides none of the others', async () => {
  const stored = ['{"text":"好"}', '{"text":"半', 'null', '{"text":"早"}']
  const rows = stored.map((data, index) => ({ id: 9 - index, time: index, type: 'SystemText', userId: '7', data }))
  jest.mocked(getUser).mockResolvedValue({ userId: '7' } as Awaited<ReturnType<typeof getUser>>)
  jest.mocked(openSqlDatabase).mockResolvedValue({
    run: async () => ({ insertedId: 0 }),
    select: async <Row>() => rows as Row[],
    close: async () => {},
  })
  await initDB()
  expect((await loadHistoryFormTable())?.map(({ data }) => data.text)).toEqual(['好', '早'])
})
