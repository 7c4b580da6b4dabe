/*
 * Checks the two formula lines for a family's duties and its needed life cover.
 */
import { familyDuty } from './familyDuty'

/**
 * The duties add up to 1,080,000 + 240,000 + 0 + 1,200,000 + 0 = 2,520,000; the null must count as
 * 0 and still appear as a part.
 */
const plan = {
  inTotalLivingCost: 1_080_000,
  inTotalParentSupport: 240_000,
  inEduCost: 0,
  inDebt: 1_200_000,
  inPettyMoney: null,
  realizableAssets: 300_000,
  realizableAssetsIncludeAssure: '1',
}
const none = { ...plan, inTotalLivingCost: 0, inTotalParentSupport: 0, inDebt: 0, realizableAssets: 0 }
const duty = '252万=108万+24万+0万+120万+0万'

test.each([
  ['assets that count', plan, duty, '222万=252万-30万'],
  ['assets that are left out', { ...plan, realizableAssetsIncludeAssure: '0' }, duty, '252万=252万-0万'],
  ['more assets than duties', { ...plan, realizableAssets: 3_000_000 }, duty, '暂无寿险需求'],
  ['nothing at all', none, '暂无寿险需求', '暂无寿险需求'],
])('%s', (_case, figures, duty, cover) => expect(familyDuty(figures)).toEqual({ duty, cover }))
