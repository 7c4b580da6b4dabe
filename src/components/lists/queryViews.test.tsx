/*
 * Renders the query views with hand-made results and checks the text that appears and what a press
 * on it does. No query client is involved: a result is a plain object whose `refetch` is a shared
 * mock. One table covers failed queries, the other covers waiting, empty and filled ones.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { QueriesContainer } from './QueriesContainer'
import { QueryContainer } from './QueryContainer'
import { QueryResultView } from './QueryResultView'
import type { QueryResult } from './queryResult'

/**
 * Shared by all results of a case, so its calls add up over several queries. It is cleared before
 * each test, because the counts are compared exactly.
 */
const refetch = jest.fn(async () => {})
beforeEach(() => refetch.mockClear())

type Result = QueryResult<unknown>
const query = (result: Partial<Result>): Result => ({
  status: 'success',
  data: undefined,
  error: null,
  isFetching: false,
  refetch,
  ...result,
})
/**
 * The old data stays in the result, so the cases also prove that an error hides content which
 * could still be shown.
 */
const failed = (error: object) => query({ status: 'error', error, data: 'old' })

const content = <Text>content</Text>
const view = (result: Result) => <QueryResultView result={result} renderContent={() => content} />
const container = (result: Result) => <QueryContainer result={result}>{content}</QueryContainer>
const withAnother = (result: Result) => (
  <QueriesContainer result={[query({ data: 1 }), result]} renderContent={() => content} />
)
const containerWithAnother = (result: Result) => (
  <QueryContainer result={[query({ data: 1 }), result]}>{content}</QueryContainer>
)

const RELOAD = '似乎网络在开小差，点击重新加载'
/**
 * The second line comes from `withReloadHint`, because the message itself lacks 点击.
 */
const MAINTENANCE = '系统维护中\n点击重新加载'
const noAccount = failed({ message: '该好友未开通基金账户，请先开户' })
/**
 * An error that is being fetched again counts as waiting, so neither the error nor the content may
 * appear.
 */
const askedAgain = { ...failed({}), isFetching: true }

// The last column is the number of refetches after one press. With two queries it is 2, as the
// successful one is loaded again too, and the general text replaces the message of the failed one.
test.each([
  ['its own message', view, failed({ message: '系统维护中', errorMessage: 'x' }), MAINTENANCE, 1],
  ['the second message', view, failed({ errorMessage: '系统维护中' }), MAINTENANCE, 1],
  ['no message', view, failed({}), RELOAD, 1],
  ['no fund account, so nothing to load', view, noAccount, '暂无数据', 0],
  ['one of several', withAnother, noAccount, RELOAD, 2],
  ['in a container', container, failed({ message: '系统维护中' }), MAINTENANCE, 1],
  ['one of several in a container', containerWithAnother, failed({ message: 'x' }), RELOAD, 2],
])('a failed query says why and loads again at a tap: %s', (_case, show, result, text, refetches) => {
  render(show(result))
  expect(screen.queryByText('content')).toBeNull()
  fireEvent.press(screen.getByText(text))
  expect(refetch).toHaveBeenCalledTimes(refetches)
})

// Null in the last column means that none of the three texts is shown. The reply `{ data: null }`
// is empty and shows 暂无数据, but while it is fetched again it counts as pending. In `{ data: {} }`
// there are no `rows` to be empty, so it is content.
test.each([
  ['no data yet', view, query({ status: 'pending' }), null],
  ['failed, and asked again', view, askedAgain, null],
  ['one of several asked again', withAnother, askedAgain, null],
  ['asked again in a container', container, askedAgain, null],
  ['0 is data', view, query({ data: 0 }), 'content'],
  ['null is none', view, query({ data: null }), '暂无数据'],
  ['one of several without data', withAnother, query({ data: null }), '暂无数据'],
  ['no data yet, in a container', container, query({ status: 'pending' }), null],
  ['null, in a container', container, query({ data: null }), '暂无数据'],
  ['a reply without content', container, query({ data: { data: null } }), '暂无数据'],
  ['a reply without rows', container, query({ data: { data: { rows: [] } } }), '暂无数据'],
  ['the same while it is asked for again', container, query({ data: { data: null }, isFetching: true }), null],
  ['a reply that is no list', container, query({ data: { data: {} } }), 'content'],
])('a query that has not failed shows its state: %s', (_case, show, result, text) => {
  render(show(result))
  expect(['content', '暂无数据', RELOAD].filter((each) => screen.queryByText(each))).toEqual(text ? [text] : [])
})
