import assert from 'node:assert/strict'
import { findAdvisorByPhone } from '../server/data/advisors'
import { familyAsset } from '../server/data/familyAsset'
import { friendsOf } from '../server/data/friends'
import { type App, expect, press, test, until } from './app'
import { openScreen, takeNavigation } from './tourGuide'

const ANALYSIS = '/fund/fundSceneParamApp/queryAssetProductIncomeAnalysis'

const friends = friendsOf(findAdvisorByPhone('16800000001')!)
const investor = friends.find((friend) => familyAsset(friend).wjFinanceAccountTotalAsset > 0)!
const newcomer = friends.find(({ isVerified, holdings }) => isVerified && holdings.length === 0)!

async function openAccount({ page, signIn }: App, userId: string) {
  await takeNavigation(page)
  await signIn()
  await openScreen(page, 'CustomerDetail', { userId })
  await press(page, '账户分析')
}

test('a friend with weak products sees which, and why', async (app) => {
  const { page, servers } = app
  const weak = ['甲', '乙', '丙', '丁'].map((fundName) => ({
    fundCode: 'ZHCV',
    fundName,
    groupUrl: '/wechat/#/group/detail?code=ZHCV',
    fundAnalysisList: [{ fundCycle: '近1年', ratio: '1', baseRatio: '2', fundRank: '9/10' }],
  }))
  await servers.next(ANALYSIS, { times: 2, status: 500, body: {} })
  await openAccount(app, investor.id)
  await page.getByRole('button', { name: /点击重新加载/ }).waitFor()
  await servers.next(ANALYSIS, { times: 2, body: { errorCode: 1, data: { combAnalysisRankList: weak } } })
  await press(page, /点击重新加载/)

  await press(page, /^稳健增值\s*\d项待完善/)
  await press(page, /^产品业绩表现/)
  await expect(page.getByText('存在4只产品')).toBeVisible()
  await press(page, '展开全部')
  await press(page, /^丁/)
  await until(async () => assert.ok(page.frames().some((frame) => frame.url().endsWith('code=ZHCV&isFromShop=1'))))
})

test('a friend without assets is offered products for each part of the account', async (app) => {
  const { page } = app
  await openAccount(app, newcomer.id)
  await expect(page.getByText('好友暂未持有资产，可以试试推荐产品')).toBeVisible()
  await press(page, /^灵活取用/)
  await expect(page.getByText('每万份收益').first()).toBeVisible()
  await page.getByRole('button', { name: /^Cofferly\s*001909/ }).dblclick()
  await expect(page.getByText('开放申购 开放赎回')).toBeVisible()
  await page.goBack()
  await expect(page.getByText('名称/代码')).toBeVisible()
})
