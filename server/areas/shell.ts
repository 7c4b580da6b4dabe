import { type Area, ok } from '../area'
import { moment } from '../data/days'
import { picture } from '../data/pictures'
import { webPage } from '../data/webPage'

const openingBanner = () => ({
  image: picture('开年第一课', { subtitle: '与好友聊聊资产配置', width: 780, height: 1688, tone: 'gold' }),
  title: '点击查看本周资讯',
  startTime: moment(7),
  endTime: moment(-30),
  url: webPage('/shop/weekNews', { id: '1' }),
  urlParam: '{}',
})

/** The requests that the app sends by itself when it starts. */
export const area: Area = {
  rest: {
    /** Only leaders get a banner. Without one, the app shows its own picture. */
    '/wd/banner/getOpeningViewBanner': ({ advisor }) => ok(advisor.dashboards ? openingBanner() : null),
    '/tpns/saveToken': () => ok(),
  },
}
